namespace VEM.Quest;

// Borrowed members, which a team can have only in a quest.
public sealed partial class QuestRootModel
{
    /// <summary>How many sisters can still be borrowed.</summary>
    public int SisterRentalLimitCount { get; set; }
    public bool IsUnlimitedSisterRental { get; set; }

    /// <summary>Which of the two characters lent to friends is changed: 1 or 2.</summary>
    public int SelectRentalCharaIndex { get; set; }

    /// <summary>The character that is borrowed, and from whom; null for none.</summary>
    public TeamCharaFriendData? RentalUnitData { get; set; }

    /// <param name="unit">The id of the borrowed character; 0 for none.</param>
    public void SetRentalUnitData(int unit, int friend, int index) => RentalUnitData = unit < 1 ? null : new(unit, friend, index);
}
