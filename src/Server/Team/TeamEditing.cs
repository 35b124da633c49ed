namespace VEM.Server;

/// <summary>The filter for automatic team building; an empty list allows everything.</summary>
public sealed record TeamWish(int[] Attributes, int[] Camps, int[] Weapons, int[] Affiliations)
{
    public bool Fits(Character who) =>
        Admits(Attributes, (int)who.Attribute)
        && who.Camps.Any(camp => Admits(Camps, (int)camp))
        && Admits(Weapons, (int)who.Attack)
        && Admits(Affiliations, (int)who.Affiliation);

    static bool Admits(int[] kinds, int kind) => kinds.Length == 0 || kinds.Contains(kind);
}

/// <summary>Operations for the teams of any set.</summary>
public static class TeamEditing
{
    const int LongestName = 12;

    /// <summary>The player's characters who can join a set's teams.</summary>
    public static IEnumerable<OwnedCharacter> Candidates(this Call call, TeamSet set) =>
        call.Player.Get<CharacterBook>().Characters.Where(owned => set.Admits(owned.Who));

    /// <returns>Null for a sister whom the player neither owns nor can borrow.</returns>
    public static OwnedSister? Find(this Call call, Team.Supporter sister) =>
        sister.IsBorrowed ? SisterRentals.Values.Find(sister.Id) : call.Player.Get<SisterBook>().Find(sister.Id);

    /// <exception cref="Refusal">The team is not valid.</exception>
    public static void SaveTeam(this Call call, TeamSet set, int id, Team team)
    {
        bool isSound =
            team.Characters.Length <= Team.MostCharacters
            && call.Candidates(set).Count(owned => team.Characters.Contains(owned.Id)) == team.Characters.Length
            && team.Sisters.Length <= Team.MostSisters
            && team.Sisters.Where(sister => call.Find(sister) is not null).DistinctBy(sister => sister.Id).Count() == team.Sisters.Length
            && team.Sisters.Count(sister => sister.IsBorrowed) <= 1;
        if (!isSound)
            throw Refusal.Notice("そのメンバーでは編成できません。");
        call.Player.Get<TeamBook>().Set(set, id, team);
        if (!call.Player.Get<TutorialBook>().IsInTutorial())
            call.Did(DeedKind.TeamFormed);
    }

    /// <summary>
    /// Takes the strongest characters who match the filter, then the strongest others. The team's sisters stay, but a borrowed one is
    /// replaced if the player owns her by now, or can't borrow again today. The player's best sisters fill the empty places.
    /// </summary>
    /// <param name="bonus">
    /// An event's bonus for a character, in percent. It increases her power in this comparison, so that an untrained character doesn't come
    /// first.
    /// </param>
    public static void FormTeam(this Call call, TeamSet set, int id, TeamWish wish, Func<Character, int>? bonus = null)
    {
        IEnumerable<int> characters = call.Candidates(set)
            .OrderByDescending(owned => wish.Fits(owned.Who))
            .ThenByDescending(owned => call.StatsOf(owned).Power() * (100L + (bonus?.Invoke(owned.Who) ?? 0)))
            .Select(owned => owned.Id);
        Team.Supporter[] own =
        [
            .. call
                .Player.Get<SisterBook>()
                .Sisters.OrderByDescending(sister => sister.SupportLevel + sister.ActiveLevel)
                .Select(sister => new Team.Supporter(sister.Id)),
        ];
        bool canBorrow = SisterRentals.Values.LeftFor(call) > 0;
        IEnumerable<Team.Supporter> sisters = call
            .Player.Get<TeamBook>()
            .Get(set, id)
            .Sisters.Select(sister => Array.Find(own, her => her.Id == sister.Id) ?? sister)
            .Where(sister => canBorrow || !sister.IsBorrowed)
            .UnionBy(own, sister => sister.Id);
        call.SaveTeam(set, id, new Team([.. characters.Take(Team.MostCharacters)], [.. sisters.Take(Team.MostSisters)]));
    }

    /// <param name="escaped">The name as the client sends it.</param>
    /// <exception cref="Refusal">The name is blank or too long.</exception>
    public static void RenameTeam(this Call call, TeamSet set, int id, string escaped)
    {
        string? name = PlayerText.Unescape(escaped);
        if (name is null || PlayerText.IsBlank(name) || name.Length > LongestName || name.Any(char.IsControl))
            throw Refusal.Notice($"チーム名は{LongestName}文字以内で入力してください。");
        call.Player.Get<TeamBook>().Names[set.KeyOf(id)] = name;
    }

    /// <summary>Gets a saved team for a battle. A borrowed sister uses up one of the day's rentals, except in practice battles.</summary>
    /// <exception cref="Refusal">The team is empty, or no rental is left.</exception>
    public static BattleTeam SendOut(this Call call, TeamSet set, int id, bool isPractice = false)
    {
        Team team = call.Player.Get<TeamBook>().Get(set, id);
        if (team.Characters.Length == 0)
            throw Refusal.Notice("チームにキャラが編成されていません。");
        bool hasRental = !isPractice && team.Sisters.Any(sister => sister.IsBorrowed);
        if (hasRental)
            SisterRentals.Values.TakeOne(call);
        OwnedSister[] sisters = [.. team.Sisters.Select(call.Find).OfType<OwnedSister>()];
        return BattleTeam.Of(call, call.MembersOf(team), sisters) with { Formed = team, HasRental = hasRental };
    }

    internal static IEnumerable<OwnedCharacter> MembersOf(this Call call, Team team) =>
        team.Characters.Select(call.Player.Get<CharacterBook>().Find).OfType<OwnedCharacter>();
}
