namespace VEM.Quest;

// What a team has in a quest only: borrowed members.
public sealed partial class QuestRootModel
{
    /// <summary>How many sisters may be borrowed.</summary>
    public int SisterRentalLimitCount { get; set; }
    public bool IsUnlimitedSisterRental { get; set; }

    /// <summary>The place of the character who is lent.</summary>
    public int SelectRentalCharaIndex { get; set; }

    /// <summary>The character who is borrowed.</summary>
    public TeamCharaFriendData? RentalUnitData { get; set; }

    /// <param name="unit">0 for nobody.</param>
    public void SetRentalUnitData(int unit, int friend, int index) => RentalUnitData = unit < 1 ? null : new(unit, friend, index);
}
