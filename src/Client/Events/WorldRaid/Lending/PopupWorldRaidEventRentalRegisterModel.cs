namespace VEM.Events;

/// <summary>The two places from which the player lends characters.</summary>
public sealed class PopupWorldRaidEventRentalRegisterModel(int questId, RentalUnitListEntity list, bool isEventEnd) : ReadingPopupModel
{
    public int QuestId => questId;

    /// <summary>Then nobody joins or leaves any more; what they have earned can still be collected.</summary>
    public bool IsEventEnd => isEventEnd;

    /// <summary>From the first place, whatever their own numbers say.</summary>
    public IReadOnlyList<RentalUnitEntity> Units => list.friend_rental_unit_list;
    public bool HasEarnings => Units.Any(unit => unit.total_reward_currency > 0);

    /// <summary>What one who has just left her place had earned. It is shown as the popup opens.</summary>
    public RentalUnitRewardReceiveEntity? Earned { get; init; }

    /// <summary>The place for which the player wants to choose somebody, from 0.</summary>
    public int? Chosen { get; set; }

    public void ResetEarnReward(int place) => (Units[place].passed_time, Units[place].total_reward_currency) = (0, 0);
}
