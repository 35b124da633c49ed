/*
 * Takes a main quest battle from its start to its rewards. EnterStage checks the stage and states
 * the cost, Settle turns a won battle into a StageWin, and Skip builds such a win without a
 * battle. The drops of other features come from IMainStageDrops: Find returns what is given, and
 * Promise the usual amount of one run.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The battles of the main quest.</summary>
sealed class MainQuestFamily : IQuestFamily
{
    public bool Has(int stage) => MainQuestTable.Find(stage) is not null;

    public BattlePlan EnterStage(Call call, BattleStartRequestEntity order, bool isPractice)
    {
        MainStage main = call.Player.Get<MainQuestBook>().Enter(order.stage_id);
        Stage stage = main.Stage;
        // The cost is only put into the plan here. Asking to pay by item on a stage without a
        // ticket is refused.
        Reward cost =
            order.cost_type == BattleStartRequestEntity.CostTypeItem
                ? stage.Ticket ?? throw Refusal.Notice("このステージにアイテムは使えません。")
                : Reward.Stamina(stage.Stamina);
        return new BattlePlan(
            main.Chapter.Name,
            stage.Name,
            stage.Opposition(),
            call.SendOut(TeamSet.Ordinary, order.team_id, isPractice),
            cost
        )
        {
            Adjust = setup => setup.class_type = (int)main.Difficulty,
        };
    }

    public void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        MainStage main = MainQuestTable.Find(battle.Start.Stage)!;
        if (battle.IsWon)
        {
            StageWin win = call.WinOf(main, StageRules.Values.RankOf(main.Stage, battle.Victory));
            // Kept in a variable because the features may be asked once per win: the same finds
            // are given and then compared below.
            Reward[] finds = Find(call, main.Stage, battle.Start.Formed, runs: 1);
            call.Win(win with { Drops = finds }, battle, result);
            // Marks the drops that exceed the usual amount. With 3 found and 2 promised the mark
            // is set; a drop that no feature adds compares 0 with 0 and stays unmarked.
            Reward[] usual = [.. Promise(call, main.Stage)];
            foreach (BattleEndDropEntity drop in result.get_reward_list.drop)
                drop.is_effect = (CountIn(finds, drop) > CountIn(usual, drop)).AsFlag();
        }
        // Reached after a defeat too.
        call.OfferTicket(main.Stage, result.retry_data);
    }

    public StageWin Skip(Call call, BattleSkipRequestEntity order)
    {
        var progress = call.Player.Get<MainQuestBook>();
        MainStage main = progress.Enter(order.stage_id);
        if (!main.Stage.CanBeSkipped(progress.Stages))
            throw Refusal.Notice(StageEntities.SkipLockText);
        // The lock and the team are settled before the stamina is paid. The skipped runs then
        // count with the top rank.
        BattleTeam team = call.SendOut(TeamSet.Ordinary, order.team_id);
        call.Pay(Reward.Stamina(main.Stage.Stamina).Times(order.exec_count));
        return call.WinOf(main, StageRules.Values.TopRank) with
        {
            Runs = order.exec_count,
            Characters = team.Growing,
            Drops = Find(call, main.Stage, team.Formed, order.exec_count),
        };
    }

    /// <summary>What other features add to the drops of one run, without a team's bonuses.</summary>
    public static IEnumerable<Reward> Promise(Call call, Stage stage) =>
        call.World.Features.All<IMainStageDrops>().SelectMany(feature => feature.Promise(call, stage));

    /// <summary>
    /// Adds up the counts, since several features may bring the same reward: 1 and 2 make 3.
    /// </summary>
    static int CountIn(Reward[] finds, BattleEndDropEntity drop) =>
        finds.Where(find => (int)find.Kind == drop.reward_type && find.Id == drop.reward_id).Sum(find => find.Count);

    /// <summary>
    /// The array makes the features answer once; a lazy sequence would ask them again each time it
    /// is read.
    /// </summary>
    static Reward[] Find(Call call, Stage stage, Team team, int runs) =>
        [.. call.World.Features.All<IMainStageDrops>().SelectMany(feature => feature.Find(call, stage, team, runs))];
}
