/*
 * Shows and performs releases of the level limit. The number of releases done, kept in the
 * OwnedCharacter, is the only state: it picks the remaining costs in StepsLeft and the limits in
 * Row. Release checks the count against the remaining steps, pays, raises the number, and only
 * then calls Describe, whose page it copies into the answer.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Releases a character's level limit.</summary>
sealed class LevelLimitEndpoints : IEndpoints
{
    static CharacterGrowth Growth => CharacterGrowth.Values;

    public void Add(EndpointTable table)
    {
        table.On<LvLimitDataRequestEntity, LvLimitDataResultEntity>(ApiName.LvLimitData, (call, request) =>
            Describe(call, call.Owned(request.unit_id))
        );
        table.On<LevelLimitExecRequestEntity, LevelLimitExecResultEntity>(ApiName.LvLimitExec, Release);
    }

    static LevelLimitExecResultEntity Release(Call call, LevelLimitExecRequestEntity request)
    {
        OwnedCharacter owned = call.Owned(request.unit_id);
        Reward[][] steps = StepsLeft(owned);
        // When all releases are done, no steps are left and every count is refused, because a
        // count must be at least 1.
        GrowthSteps.RequireCount(request.exec_count, steps.Length);
        // The steps were read before Releases changes, so they begin with the next release.
        call.Pay(steps.Take(request.exec_count).SelectMany(cost => cost));
        owned.Releases += request.exec_count;
        call.Did(DeedKind.LevelLimitReleased, owned.Id, request.exec_count);

        LvLimitDataResultEntity page = Describe(call, owned);
        return new()
        {
            lv_limit_count = page.lv_limit_count,
            max_lv = page.max_lv,
            lv_limit_list = page.lv_limit_list,
            mtrl_list = page.mtrl_list,
            rewrite_unit_data = { lv_limit_count = page.lv_limit_count, max_lv = page.max_lv },
        };
    }

    static LvLimitDataResultEntity Describe(Call call, OwnedCharacter owned)
    {
        Reward[][] steps = StepsLeft(owned);
        var page = new LvLimitDataResultEntity
        {
            lv_limit_count = owned.Releases,
            max_lv = owned.MaxLevel,
            lv_limit_list = [.. steps.Select((cost, index) => Row(owned.Releases + index + 1, cost))],
            mtrl_list = call.MaterialsOf<LvLimitMtrlListEntity>(steps.SelectMany(cost => cost)),
        };
        (page.is_release_contents, page.contents_unlock_condition_text) = call.QuestLock(QuestKind.Practice);
        return page;
    }

    /// <summary>
    /// The count is the number of releases after the step. With 2 done, the first row has count 3
    /// and shows the limit Caps[3].
    /// </summary>
    static LvLimitDataListEntity Row(int count, Reward[] cost) =>
        new()
        {
            lv_limit_count = count,
            max_lv = Growth.Caps[count],
            cost_item_list = cost.AsCosts<LvLimitCostItemListEntity>(),
        };

    /// <summary>
    /// Each cost is looked up by the number of releases done before it. With 5 releases in all and
    /// 2 done, this gives the costs for 2, 3 and 4; with 5 done, it gives an empty array.
    /// </summary>
    static Reward[][] StepsLeft(OwnedCharacter owned) =>
        [.. Enumerable.Range(0, Growth.Releases.Length).Skip(owned.Releases).Select(done => Growth.ReleaseCost(owned.Who, done)!)];
}
