namespace VEM.Team;

/// <summary>The equipment of a character: weapon, armour and ornament.</summary>
[FromTemplate]
public sealed class TeamEquipView : Component
{
    TeamEquipDataView[] equips = [];

    public Observable<EquipPartType> OnClickEquip => equips.Select((slot, place) => slot.OnClick.Select(_ => PartAt(place))).Merge();
    public Observable<EquipDataModel> OnHoldEquip => equips.Select(slot => slot.OnHold).Merge();

    static EquipPartType PartAt(int place) => EquipPartType.Weapon + place;

    public void Initialize() => Array.ForEach(equips, slot => slot.Initialize());

    /// <param name="isRental">Whether the character is a friend's. Then the equipment can't be touched.</param>
    public void UpdateData(IReadOnlyList<EquipDataModel> worn, bool isRental)
    {
        foreach (var (place, slot) in equips.Index())
            slot.UpdateEquip(worn.FirstOrDefault(piece => piece.EquipPart == PartAt(place)), canTouch: !isRental);
    }
}
