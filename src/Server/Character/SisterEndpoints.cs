/*
 * Answers two requests: one previews a sister as new and at full growth, the other raises the
 * skills of a sister in the player's book. Strengthen finds her and passes the requested steps,
 * one by one, to Take, which leads to Raise for the two levelled skills or to Release for the
 * extra support. Both check first, then charge, then report the deed. A refusal from any step
 * leaves the loop and ends the request.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Shows sisters that the player may not own, and raises the skills of the player's own.</summary>
sealed class SisterEndpoints : IEndpoints
{
    /// <summary>The numbers are the protocol's.</summary>
    enum Step
    {
        Support = 1,
        Active = 2,
        Extra = 3,
    }

    static SisterGrowth Growth => SisterGrowth.Values;

    public void Add(EndpointTable table)
    {
        table.On<RewardSisterDetailRequestEntity, RewardSisterListEntity>(ApiName.RewardSisterDetail, Preview);
        table.On<SisterStrengthenExecRequestEntity, SisterStrengthenExecRtEntity>(ApiName.SisterStrengthenExec, Strengthen);
    }

    static RewardSisterListEntity Preview(Call call, RewardSisterDetailRequestEntity request)
    {
        Sister who = SisterTable.Find(request.sister_unit_id) ?? throw new Refusal("シスターが見つかりません。");
        // The first twin has the defaults of OwnedSister: both skills at level 1 and no extra
        // support. Neither twin is added to the player's book.
        SisterEntity[] twins = [call.Describe(new OwnedSister { Id = who.Id }), call.Describe(OwnedSister.FullyGrown(who.Id))];
        return new() { detail_sister_list = { sister_unit_list = twins } };
    }

    static SisterStrengthenExecRtEntity Strengthen(Call call, SisterStrengthenExecRequestEntity request)
    {
        SisterBook all = call.Player.Get<SisterBook>();
        OwnedSister owned = all.Find(request.sister_unit_id) ?? throw Refusal.Notice("所持していないシスターです。");
        SisterStrengthenEntity[] steps = request.exec_strengthen_list;
        GrowthSteps.RequireDistinct(steps, step => step.strengthen_type);
        // Order counts: each step sees the levels that earlier ones have set, so an Extra step
        // passes only after the steps that bring both skills to the maximum.
        foreach (SisterStrengthenEntity step in steps)
            Take(call, owned, (Step)step.strengthen_type, step.exec_count);
        return new() { shop_id = SisterRentals.Values.Shop, sister_unit_list = [.. all.Sisters.Select(call.Describe)] };
    }

    static void Take(Call call, OwnedSister owned, Step step, int count)
    {
        if (step == Step.Support)
            owned.SupportLevel = Raise(call, owned, owned.SupportLevel, count);
        else if (step == Step.Active)
            owned.ActiveLevel = Raise(call, owned, owned.ActiveLevel, count);
        else if (step == Step.Extra && count == 1)
            Release(call, owned);
        else
            throw GrowthSteps.Wrong();
    }

    /// <returns>The new level.</returns>
    static int Raise(Call call, OwnedSister owned, int level, int count)
    {
        GrowthSteps.RequireCount(count, Growth.MaxSkillLevel - level);
        // Charges all levels in one payment: from level 2 with a count of 3, the steps to 3, 4 and
        // 5. The count must be checked before, because SkillCost slices the cost table and throws
        // beyond its end.
        call.Pay(Growth.SkillCost(level, level + count));
        call.Did(DeedKind.SisterSkillRaised, owned.Id, count);
        return level + count;
    }

    static void Release(Call call, OwnedSister owned)
    {
        // The lower of the two levels decides, so one skill at the maximum isn't enough.
        if (owned.HasExtra || Math.Min(owned.SupportLevel, owned.ActiveLevel) < Growth.MaxSkillLevel)
            throw Refusal.Notice("能力を解放できません。");
        call.Pay(Growth.ExtraCost);
        owned.HasExtra = true;
        call.Did(DeedKind.SisterAbilityReleased, owned.Id);
        call.HelpSkips(owned);
    }
}
