namespace VEM.Tests.Equipment;

/// <summary>Pieces of equipment for tests that need no server.</summary>
static class Pieces
{
    /// <summary>Akari and Ruri, as the data of a piece describes the character who wears it.</summary>
    public static readonly EquippedUnit ByAkari = new("あかり", "見習い勇者", Akari);
    public static readonly EquippedUnit ByRuri = new("るり", "歌い手", Ruri);

    /// <summary>Creates a one-star sword of level 1, which the test can change.</summary>
    public static EquipDataModel Sword(int serial, Action<EquipDataModel>? change = null)
    {
        var piece = new EquipDataModel
        {
            U_Id = serial,
            Id = 10001,
            EquipName = "見習いの剣",
            EquipIllustId = "equip_0010001",
            EquipPart = EquipPartType.Weapon,
            EquipType = EquipType.Sword,
            EquipRarity = 1,
            EquipLevel = 1,
            MaxEquipLevel = 20,
            MaxExp = 100,
            MaxLimitBreakCount = 4,
        };
        change?.Invoke(piece);
        return piece;
    }

    public static EquipEnchantFrameSkillPairModel Frame(
        int number,
        EquipEnchantEffectType type,
        float value,
        bool isOpen = true,
        int tier = 3
    ) =>
        new(
            new EquipEnchantFrameModel(
                number,
                IsRare: false,
                0,
                isOpen,
                new EquipEnchantSkillModel((int)type, tier, value, "", Power: 10, type)
            ),
            new EquipEnchantSkillEffectModel((int)type, IconId: (int)type, $"{type}", "%", MaxValue: 50, MinValue: 10, GaugeMinValue: 10)
        );

    public static string Serials(IEnumerable<EquipDataModel> pieces) => string.Join(' ', pieces.Select(piece => piece.U_Id));
}
