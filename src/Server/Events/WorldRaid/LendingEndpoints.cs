/*
 * Lets players lend characters to a world raid, see them and collect what they earn. Each request
 * opens a RaidVisit and works on the list of loans in its Progress, where a loan is a character
 * and the time from which she earns. Change lends, replaces or takes back, Collect pays out and
 * lets the loan go on, and both pay through Pay. LoanOf refuses characters who aren't lent.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// The two positions for characters that the player lends to a world raid. When a character leaves, her rewards are paid.
/// </summary>
sealed class LendingEndpoints : IEndpoints
{
    const int Places = 2;

    /// <summary>The position in a request that takes the character back.</summary>
    const int Withdrawn = 0;

    public void Add(EndpointTable table)
    {
        table.On<RentalUnitListRequestEntity, RentalUnitListEntity>(ApiName.RentalUnitList, List);
        table.On<RentalUnitListUpdateRequestEntity, RentalUnitListUpdateEntity>(ApiName.RentalUnitListUpdate, Change);
        table.On<RentalUnitRewardReceiveRequestEntity, RentalUnitRewardReceiveEntity>(ApiName.RentalRewardReceive, Collect);
    }

    static RentalUnitListEntity List(Call call, RentalUnitListRequestEntity request)
    {
        var raid = new RaidVisit(call, request.quest_id);
        return new() { friend_rental_unit_list = [.. raid.Progress.Loans.Select(loan => Describe(raid, loan))] };
    }

    static RentalUnitListUpdateEntity Change(Call call, RentalUnitListUpdateRequestEntity request)
    {
        var raid = new RaidVisit(call, request.quest_id);
        // Only changes, including taking a character back, need a running raid. List and Collect
        // don't check this.
        raid.Visit.DemandRunning();
        List<RaidProgress.Loan> loans = raid.Progress.Loans;
        if (request.no == Withdrawn)
        {
            // Pay works from the loan itself and not from the list, so the loan can be removed
            // first.
            RaidProgress.Loan leaving = LoanOf(raid, request.unit_id);
            loans.Remove(leaving);
            return Pay<RentalUnitListUpdateEntity>(raid, leaving);
        }
        // A place must be 1 or 2, and the player must have the character and not be lending her
        // already. The last rule lets LoanOf find a loan by character alone.
        if (
            request.no is < 1 or > Places
            || call.Player.Get<CharacterBook>().Find(request.unit_id) is null
            || loans.Exists(loan => loan.Character == request.unit_id)
        )
            throw Refusal.Notice("そのOrvaneは貸し出せません。");
        var joining = new RaidProgress.Loan(request.unit_id, call.Now);
        RentalUnitListUpdateEntity change = new();
        // A number beyond the current loans adds to the end, so the list has no gaps: place 2 in
        // an empty list becomes place 1. Otherwise the earlier loan is paid and replaced. The
        // right side is evaluated before the assignment, so Pay still gets the old loan.
        if (request.no > loans.Count)
            loans.Add(joining);
        else
            (change, loans[request.no - 1]) = (Pay<RentalUnitListUpdateEntity>(raid, loans[request.no - 1]), joining);
        // Only after the list has changed, because Describe takes the place from the position in
        // it.
        change.friend_rental_unit_list = Describe(raid, joining);
        call.Did(DeedKind.CharacterLent, raid.Visit.Event.Id);
        return change;
    }

    static RentalUnitRewardReceiveEntity Collect(Call call, RentalUnitRewardReceiveRequestEntity request)
    {
        var raid = new RaidVisit(call, request.quest_id);
        RaidProgress.Loan loan = LoanOf(raid, request.unit_id);
        // Since moves on by exactly the hours counted here. If a loan since 10:00 has 2 hours at
        // 12:40, it goes on from 12:00 and the 40 minutes still count.
        int hours = raid.HoursOf(loan);
        if (hours == 0)
            throw Refusal.Notice("受け取れる報酬がありません。");
        // The current hour continues, so that nothing is lost by collecting often.
        raid.Progress.Loans[raid.Progress.Loans.IndexOf(loan)] = loan with { Since = loan.Since.AddHours(hours) };
        // Gets the loan with the old Since. The one now in the list has those hours taken off and
        // would pay too little.
        return Pay<RentalUnitRewardReceiveEntity>(raid, loan);
    }

    static RaidProgress.Loan LoanOf(RaidVisit raid, int character) =>
        raid.Progress.Loans.Find(loan => loan.Character == character) ?? throw Refusal.Notice("そのOrvaneは貸し出していません。");

    static T Pay<T>(RaidVisit raid, RaidProgress.Loan loan)
        where T : RentalUnitRewardReceiveEntity, new()
    {
        // Taking back or replacing a character who has earned nothing is allowed; the answer then
        // has no rewards and nothing is granted.
        Reward earned = raid.EarningsOf(loan);
        if (earned.Count == 0)
            return new();
        Receipt receipt = raid.Call.Grant(earned);
        // Described after the grant, so that have_count is read when the reward has already been
        // handed out.
        Description item = raid.Call.Describe(earned);
        var row = new RentalRewardEntity
        {
            reward_type = item.Type,
            reward_id = item.Id,
            reward_name = item.Name,
            reward_count = item.Count,
            reward_illust_id = item.Illust,
            have_count = item.Held,
            rarity = item.Rarity,
        };
        return new()
        {
            passed_time = raid.HoursOf(loan),
            is_item_count_limit = receipt.IsAnyBoxed.AsFlag(),
            reward_list = [row],
        };
    }

    /// <summary>
    /// The player must still have the character, since a missing one isn't handled here. The loan
    /// must also be in the list: IndexOf gives -1 for an unknown one, which would be sent as place
    /// 0.
    /// </summary>
    static RentalUnitEntity Describe(RaidVisit raid, RaidProgress.Loan loan)
    {
        UnitEntity unit = raid.Call.Describe(raid.Call.Player.Get<CharacterBook>().Find(loan.Character)!);
        return new()
        {
            no = raid.Progress.Loans.IndexOf(loan) + 1,
            unit_id = unit.unit_id,
            unit_illust_id = unit.unit_illust_id,
            character_name = unit.character_name,
            unit_name = unit.unit_name,
            rarity = unit.rarity,
            max_rarity = unit.max_rarity,
            attr_type = unit.attr_type,
            role = unit.role,
            camp = unit.camp,
            power = unit.power,
            passed_time = raid.HoursOf(loan),
            total_reward_currency = raid.EarningsOf(loan).Count,
            skill_data = [.. unit.skill_data.Select(Brief)],
        };
    }

    static RentalUnitSkillEntity Brief(SkillEntity skill) =>
        new()
        {
            skill_data_type = skill.skill_data_type,
            skill_id = skill.skill_id,
            skill_name = skill.skill_name,
            icon_id = skill.icon_id,
            lv = skill.lv,
            max_lv = skill.max_lv,
            is_unlock = skill.is_unlock,
            unlock_condition = skill.unlock_condition,
        };
}
