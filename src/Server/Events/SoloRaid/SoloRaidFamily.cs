/*
 * Carries a solo raid battle from its start to its settlement. EnterStage chooses the round,
 * releases a new challenge attempt and hands over AsRound to complete the start answer. Settle
 * later looks up the same stored progress and either scores a challenge round or moves a phase
 * forward. Both depend on Progress.Fights, where an entry means that the stage is being fought and
 * holds its next round; without one, Settle does nothing. Skips bypass the rounds and only take
 * daily clears.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// The battles of a solo raid. Each is one round of a stage, and the server stores the progress. They cost daily counts instead of stamina.
/// </summary>
sealed class SoloRaidFamily() : EventFamily(EventKind.SoloRaid), IClearTeamSource
{
    public override BattlePlan EnterStage(Call call, BattleStartRequestEntity order, bool isPractice)
    {
        BattlePlan plan = base.EnterStage(call, order, isPractice);
        var (visit, stage) = call.VisitRaid(order.stage_id);
        bool isChallenge = visit.Raid.IsChallenge(stage);
        // The first battle of a challenge attempt releases it here and takes a daily count. A
        // phase must have been released before, or the throw leaves before Release is called.
        // Practice does neither.
        if (!isPractice && !visit.IsFought(stage))
            visit.Release(isChallenge ? stage : throw Refusal.Notice("このボスは解放されていません。"));
        // Practice may name any round, and Round refuses one that doesn't exist. Otherwise the
        // stored number decides: after two won rounds it is 3, whatever the request says.
        int round = isPractice ? order.wave_count : visit.RoundNumber(stage);
        return plan with { Opposition = visit.Round(stage, round).Opposition(), Adjust = AsRound };

        void AsRound(BattleStartResultEntity setup)
        {
            setup.wave_list[0].wave = round;
            // Practice gets neither the stored damage nor the scores of the current attempt.
            if (isPractice)
                return;
            visit.Visit.Progress.Wounds.WriteInto(setup, stage.Id);
            if (isChallenge)
                setup.wave_score_list =
                [
                    .. visit
                        .Raid.Sheet(visit.Progress.Attempt)
                        .Select(each => new BattleStartWaveScoreList { wave = each.wave, score = each.score }),
                ];
        }
    }

    public override void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        EventStage stage = EventTable.FindStage(battle.Start.Stage)!;
        var visit = new SoloRaidVisit(new EventVisit(call, stage.Event));
        bool isChallenge = visit.Raid.IsChallenge(stage);
        // A battle can be finished after its fight has been given up.
        if (!visit.IsFought(stage))
            return;
        // The ranking is final at the end of the raid.
        if (isChallenge && !visit.Visit.IsRunning)
        {
            if (battle.IsWon)
                throw Refusal.Notice("イベント期間が終了したため、\nスコアは記録されませんでした。");
            return;
        }
        // Must come before Advance, which moves to the next round or, after the last one, heals
        // the stage. Challenge rounds store no damage because each begins with full HP.
        if (!battle.IsPreview && !isChallenge)
            NoteWounds(visit, stage, battle, result);
        // Advance changes the round number, so it may run only for a won phase. With three rounds,
        // the first two wins return false and only the third reaches the base settlement.
        if (battle.IsWon && isChallenge)
            visit.Score(battle, result);
        else if (battle.IsWon && visit.Advance(stage))
            base.Settle(call, battle, result);
    }

    static void NoteWounds(SoloRaidVisit visit, EventStage stage, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        // RoundNumber still names the round that was just fought, so this is the HP of the right
        // boss.
        long most = visit.Round(stage, visit.RoundNumber(stage)).MaxHp;
        visit.Visit.Progress.Wounds.Note(battle, most);
        if (!battle.IsWon)
            result.remain_boss_hp = visit.Visit.Progress.Wounds.HpLeft(stage.Id, most);
    }

    public override StageWin Skip(Call call, BattleSkipRequestEntity order)
    {
        StageWin win = base.Skip(call, order);
        // Charges all runs at once, and refuses if a phase is being fought or fewer clears are
        // left than requested.
        call.VisitRaid(order.stage_id).Visit.TakeClears(order.exec_count);
        return win;
    }

    protected override IEnumerable<Reward> CostOf(EventStage stage, BattleStartRequestEntity order) => [];

    protected override bool HasSkip(EventStage stage) => !SoloRaid.Of(stage.Quest).IsChallenge(stage);

    protected override bool SkipsFromTop => true;

    protected override string? SkipLock(EventVisit visit, EventStage stage) =>
        visit.IsCleared(stage) ? null : SoloRaidEntities.SkipLockText;

    public TeamListItemEntity SaveTeam(Call call, SoloRaidTeamUpdateRequestEntity request)
    {
        GameEvent of = call.VisitEvent(request.quest_id, Kind).Event;
        call.SaveTeam(Teams, request.team_id, Team.Of(request.unit_id_list, request.sister_unit_list));
        TeamListItemEntity team = call.DescribeTeam(Teams, request.team_id);
        Mark(of, team.unit_list, team.sister_unit_list);
        return team;
    }

    public ClearedStage ClearsOf(Call call, StageClearTeamListRequestEntity request)
    {
        int level = call.VisitStage(request.stage_id, Kind).Stage.Level;
        // A stage of level 50 gives the residents of rank 50 and above.
        return new(level, Residents.All.Where(resident => resident.Rank >= level));
    }
}
