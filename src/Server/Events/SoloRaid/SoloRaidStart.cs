using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// A player with <see cref="Start.Seasoned"/> has finished the challenge of the previous solo raid, and its rewards are in the present box.
/// </summary>
sealed class SoloRaidStart : IStartPart
{
    /// <summary>For each round: the points for each kind of row in a score.</summary>
    static readonly Dictionary<int, int>[] rounds = Tables.Read<Dictionary<int, int>[]>("World/Starts/Seasoned/SoloRaid");

    /// <summary>After the teams, and after the invented trophies, because this one replaces theirs.</summary>
    public int Order => 1;

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        foreach (EventVisit visit in SoloRaid.All.Select(raid => new EventVisit(call, raid.Event)).Where(visit => !visit.IsRunning))
            Fight(call, new SoloRaidVisit(visit));
        new EndedSoloRaids().Settle(call);
    }

    static void Fight(Call call, SoloRaidVisit visit)
    {
        var team = TrophyTeam.Of(call, call.Player.Get<TeamBook>().Get(TeamSet.Ordinary, 1));
        visit.Visit.TakeFirstView();
        visit.Progress.HasEntered = true;
        visit.Progress.Best = [.. rounds.Select(points => new ScoredRound([.. points.Select(AsRow)], team))];
        int gate = visit.Raid.Event.TabOf(visit.Raid.Challenge).After;
        foreach (EventStage stage in visit.Raid.Event.Stages.Where(stage => stage.No <= gate || visit.Raid.IsChallenge(stage)))
            Clear(visit.Visit, stage);
    }

    /// <summary>Includes the episode that it unlocks, and the rewards of its missions.</summary>
    static void Clear(EventVisit visit, EventStage stage)
    {
        visit.Progress.Stages.Note(stage.Id, rank: 1, score: 0);
        visit.Call.Player.Get<StoryBook>().Released.UnionWith(EpisodeOpener.OpenedBy(stage.Id));
        foreach (RunningMissions list in visit.Call.Missions(list => list.Quest == stage.Quest))
            list.Sheet.Received.UnionWith(
                list.List.Missions.Where(each => each.Subject == stage.Id && each.Target == 1).Select(each => each.Id)
            );
    }

    static BattleEndScoreDetailEntity AsRow(KeyValuePair<int, int> row) => new() { condition_type = row.Key, point = row.Value };
}
