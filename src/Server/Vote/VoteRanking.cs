/*
 * Turns a week's vote totals into the list sent to the client, hiding what voters may not know
 * yet. Of computes each place, Told decides what is revealed, and AsEntity adds the player's own
 * votes, which are sent even for secret candidates.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The ranking that voters can see. Candidates with a secret rank are sorted by name, which reveals nothing.</summary>
static class VoteRanking
{
    /// <summary>
    /// Both markers must stay negative, because AsEntity derives is_secret from that.
    /// </summary>
    const int Withheld = -1;
    const int NotCounted = -2;
    const int Transformed = 2;

    /// <param name="Group">Her position in the list. Candidates with a secret rank share the same one.</param>
    sealed record Standing(Character Who, int Group, int Rank, int Votes);

    public static PopuplarityUnitDataEntity[] Of(VoteWeek week)
    {
        (Character Who, int Votes)[] totals = week.Totals();
        // Votes of 50, 40, 40 and 30 give places 1, 2, 2 and 4.
        return
        [
            .. totals
                // Equal votes are the same place.
                .Select(total => Told(week, total.Who, 1 + totals.Count(other => other.Votes > total.Votes), total.Votes))
                .OrderBy(standing => standing.Group)
                .ThenBy(standing => standing.Who.Reading, StringComparer.Ordinal)
                .Select(standing => AsEntity(standing, week.Ballot.Votes.GetValueOrDefault(standing.Who.Id))),
        ];
    }

    static Standing Told(VoteWeek week, Character who, int place, int votes)
    {
        VoteTable rules = VoteTable.Values;
        if (week.IsFirstDay)
            return new(who, Group: 0, NotCounted, NotCounted);
        // Ties can hide more candidates than the number says: with 3 withheld and two in third
        // place, four are secret.
        if (week.IsLastDay && place <= rules.Withheld)
            return new(who, Group: 0, Withheld, Withheld);
        // The shared group keeps the hidden ones below all shown places.
        return place < rules.Threshold ? new(who, place, place, votes) : new(who, rules.Threshold, rules.Threshold, Withheld);
    }

    static PopuplarityUnitDataEntity AsEntity(Standing standing, int ownVotes) =>
        new()
        {
            character_id = standing.Who.CharacterId,
            unit_id = standing.Who.Id,
            character_name = standing.Who.Name,
            unit_name = standing.Who.Nickname,
            rank = standing.Rank,
            is_secret = (standing.Votes < 0).AsFlag(),
            unit_illust_id = standing.Who.Id,
            unit_view_type = Transformed,
            is_vote = (ownVotes > 0).AsFlag(),
            individual_vote_count = ownVotes,
            all_vote_count = standing.Votes,
        };
}
