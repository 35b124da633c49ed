/*
 * Runs camp battles around the one release kept in CampBook. Show, EnterStage and Skip first
 * create a CampVisit, which drops a boss from an earlier day, and then call Enter, which refuses
 * other stages while a boss is released. Settle uses up a try or ends the release. Skip is the way
 * without a release, so it pays the ticket itself.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// The battles of the camp quest. Each uses one of the tries of a release. Characters of the day's camp have a higher attack.
/// </summary>
sealed partial class CampFamily() : EventFamily(EventKind.Camp), IEndpoints, IClearTeamSource
{
    public void Add(EndpointTable table)
    {
        table.On<QuestStageDetailRequestEntity, QuestCampStageDetailEntity>(ApiName.CampStageDetail, Show);
        AddTeams(table);
    }

    QuestCampStageDetailEntity Show(Call call, QuestStageDetailRequestEntity request)
    {
        var camp = new CampVisit(call);
        EventStage stage = camp.Enter(request.stage_id);
        var detail = Detail<QuestCampStageDetailEntity>(call, stage.Id);
        // Opposites by design: a released boss has to be fought, and skipping needs a stage that
        // isn't released.
        bool isReleased = camp.Book.Released == stage.Id;
        (detail.is_unlock, detail.is_skip) = (isReleased.AsFlag(), (!isReleased).AsFlag());
        (detail.challenge_count, detail.unlock_item_data) = (camp.Book.Tries, camp.Ticket);
        detail.is_display_clear_team = HasClearTeams(stage).AsFlag();
        return detail;
    }

    public override BattlePlan EnterStage(Call call, BattleStartRequestEntity order, bool isPractice)
    {
        var camp = new CampVisit(call);
        // Enter lets every stage of today pass while no boss is released, so a real battle needs
        // this second check. Practice needs no release.
        if (camp.Enter(order.stage_id).Id != camp.Book.Released && !isPractice)
            throw Refusal.Notice("先にボスを解放してください。");
        return base.EnterStage(call, order, isPractice);
    }

    /// <summary>A battle that started before midnight still counts, so today's camp isn't checked.</summary>
    public override void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        var book = call.Player.Get<CampBook>();
        // If the boss was given up or has escaped during the battle, its result changes nothing.
        if (book.Released != battle.Start.Stage)
            return;
        base.Settle(call, battle, result);
        // A win ends the release without counting for the insurance. A loss takes a try, and the
        // boss escapes at 0 or if the day has changed: with 2 tries left, a loss after midnight
        // still ends it. Retiring takes none.
        if (battle.IsWon)
            (book.Released, book.Tries) = (0, 0);
        else if (battle.Report.is_retire == 0 && (--book.Tries == 0 || book.ReleasedOn != call.Today))
        {
            // LetGo clears Released, so Escaped must take the stage from the battle.
            CampVisit.LetGo(call);
            (book.Escaped, result.remain_boss_hp) = (battle.Start.Stage, 0);
        }
        result.remain_challenge_count = book.Tries;
    }

    public override StageWin Skip(Call call, BattleSkipRequestEntity order)
    {
        var camp = new CampVisit(call);
        EventStage stage = camp.Enter(order.stage_id);
        // Enter accepts the released stage itself, which must not be skipped either.
        camp.DemandNoneReleased();
        StageWin win = base.Skip(call, order);
        call.Pay(stage.Cost!.Times(order.exec_count));
        return win;
    }

    /// <summary>The ticket is paid for the release or for the skip.</summary>
    protected override IEnumerable<Reward> CostOf(EventStage stage, BattleStartRequestEntity order) => [];

    protected override void Adjust(EventVisit visit, EventStage stage, BattleStartRequestEntity order, BattleStartResultEntity setup)
    {
        base.Adjust(visit, stage, order, setup);
        // Raises the attack by the character's percentage: 1000 with 25% becomes 1250. Characters
        // without a bonus get 0%.
        foreach (BattleStartUnitListEntity unit in setup.player_unit_list)
            unit.attack += unit.attack * visit.Event.Bonus.OfCharacter(unit.unit_id) / 100;
    }

    protected override bool HasRanks => false;

    protected override bool HasSkip(EventStage stage) => true;

    protected override bool SkipsFromTop => true;

    protected override string? SkipLock(EventVisit visit, EventStage stage) =>
        visit.IsCleared(stage) ? null : "本日クリアすると\nスキップできるようになります。";

    public ClearedStage? ClearsOf(Call call, StageClearTeamListRequestEntity request)
    {
        EventStage stage = call.VisitStage(request.stage_id, Kind).Stage;
        int level = stage.Opposition().RecommendedLevel;
        return HasClearTeams(stage) ? new(level, Residents.All.Where(resident => resident.Rank >= level)) : null;
    }

    static bool HasClearTeams(EventStage stage) => stage.No >= CampRules.Values.ClearTeamsFrom;
}
