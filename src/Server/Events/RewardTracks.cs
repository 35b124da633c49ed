using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The player's progress on an event's reward tracks.</summary>
public static class RewardTracks
{
    public static long TotalOf(this EventVisit visit, RewardTrack track) =>
        track.Residents == 0
            ? visit.Progress.Count
            : visit.Progress.Count + OthersCount(visit) + (long)(track.Residents * Residents.PartDone(visit.Run, visit.Call.Now));

    /// <summary>Returns what the other accounts of this world have added to a track that all players fill together.</summary>
    static long OthersCount(EventVisit visit) =>
        visit
            .Call.World.Accounts.All.Where(other => other.Id != visit.Call.Player.Id)
            .SelectMany(other => other.Get<EventBook>().Runs.Latest(visit.Event.Id))
            .Where(kept => kept.Number == visit.Run.Number)
            .Sum(kept => kept.Value.Count);

    /// <summary>Gives the steps that have been reached but not given yet.</summary>
    /// <returns>What the player got, by the ids of the steps. A character whom the player already owns becomes pieces.</returns>
    public static Dictionary<int, Reward> GiveSteps(this EventVisit visit, RewardTrack track)
    {
        int[] due = TakeDue(visit, track);
        Receipt receipt = visit.Call.Grant(due.Select(index => track.Steps[index].Reward));
        return due.Zip(receipt.Rows).ToDictionary(each => track.IdAt(each.First), each => each.Second.Instead ?? each.Second.Reward);
    }

    /// <summary>Sends them to the present box instead, with a text, because no screen announces them.</summary>
    public static void SendSteps(this EventVisit visit, RewardTrack track, string text)
    {
        foreach (int index in TakeDue(visit, track))
            visit.Call.SendPresent(track.Steps[index].Reward, text);
    }

    /// <summary>Whether a player who has taken part has reached steps that will be given at the next visit.</summary>
    public static bool HasStepsDue(this EventVisit visit) =>
        visit.Progress.Count > 0 && visit.Event.Tracks.Any(track => visit.NextStep(track)?.Need <= visit.TotalOf(track));

    static int[] TakeDue(EventVisit visit, RewardTrack track)
    {
        long total = visit.TotalOf(track);
        int given = Given(visit, track);
        int[] due = [.. Enumerable.Range(0, track.Steps.Length).Skip(given).TakeWhile(index => track.Steps[index].Need <= total)];
        visit.Progress.StepsGiven[track.Type] = given + due.Length;
        return due;
    }

    /// <returns>Null if all steps have been given.</returns>
    public static RewardTrack.Step? NextStep(this EventVisit visit, RewardTrack track) =>
        track.Steps.ElementAtOrDefault(Given(visit, track));

    /// <param name="given">The steps that this answer announces.</param>
    public static EventRewardEntity Describe(this EventVisit visit, RewardTrack track, Dictionary<int, Reward> given) =>
        new()
        {
            achieved_reward_type = track.Type,
            achieved_value = visit.TotalOf(track),
            achieved_list = [.. track.Steps.Select((_, index) => Describe(visit, track, index, given))],
        };

    static int Given(EventVisit visit, RewardTrack track) => visit.Progress.StepsGiven.GetValueOrDefault(track.Type);

    static EventAchevedEntity Describe(EventVisit visit, RewardTrack track, int index, Dictionary<int, Reward> given)
    {
        bool isGiven = index < Given(visit, track);
        Description reward = visit.Call.DescribePrize(given.GetValueOrDefault(track.IdAt(index), track.Steps[index].Reward), isGiven);
        return new EventAchevedEntity
        {
            achieved_id = track.IdAt(index),
            need_value = track.Steps[index].Need,
            is_get = isGiven.AsFlag(),
            reward_type = reward.Type,
            reward_id = reward.Id,
            reward_count = reward.Count,
            name = reward.Name,
            detail = reward.Text,
            rarity = reward.Rarity,
            max_rarity = reward.MaxRarity,
            have_count = reward.Held,
            illust_id = reward.Illust,
            attr_type = (int)reward.Attribute,
            role = (int)reward.Role,
            is_group_item = reward.IsPack.AsFlag(),
            equip_data = reward.Equipment,
        };
    }
}
