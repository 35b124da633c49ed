using static VEM.Tests.Equipment.Pieces;

namespace VEM.Tests.Equipment;

public sealed class EquipDataTests
{
    [Theory]
    [InlineData(EquipEnchantEffectType.HP, 5, 10, 151)] // Rounded once for both: each by itself would give 152.
    [InlineData(EquipEnchantEffectType.InitEX, 1.2f, 2.3f, 5)]
    [InlineData(EquipEnchantEffectType.Crt, 0.5f, 0.25f, 0.75f)]
    public void Open_frames_of_a_kind_add_to_the_base_value(EquipEnchantEffectType type, float first, float second, float expected)
    {
        EquipDataModel piece = Sword(1);
        piece.EquipEnchantFrameSkillPairModels =
        [
            Frame(1, type, first),
            Frame(2, type, second),
            Frame(3, EquipEnchantEffectType.Attack, 40),
            Frame(4, type, 30, isOpen: false),
        ];
        Assert.Equal(expected, piece.GetEnchantEffectParameter(1001, type));
        Assert.Equal(30, piece.GetEnchantPower());
    }

    [Fact]
    public void A_record_with_blocks_missing_gives_a_piece_without_them()
    {
        var record = new EquipListEntity
        {
            lock_flg = 2,
            notice_flg = -1,
            equipped_unit = null!,
            skill_data = null!,
            sell_data = null!,
            parameter_list = null!,
            enchant_frame_list = [new() { frame_no = 1 }, new() { frame_no = 2 }],
            lottery_skill_enchant_list = [new() { frame_no = 2, skill_enchant_list = { skill_name = "会心" } }],
        };
        EquipDataModel piece = new EquipDataModel().InjectData(record);
        Assert.Equal((true, false, false), (piece.IsLock, piece.NoticeFlg, piece.IsWorn));
        Assert.Equal((EquipSkillData.None, 0), (piece.EquipSkillData, piece.GetParameter(EquipParameterType.HP)));
        Assert.Equal([null, "会心"], piece.EquipEnchantFrameSkillPairModels.Select(pair => pair.SkillEffectModel?.SkillName));
    }

    [Fact]
    public void The_picture_book_counts_the_kinds_that_the_player_has_had()
    {
        var record = new PictureBookEquipListEntity
        {
            max_equip_count = 24,
            equip_list = [new() { is_get = 1 }, new(), new() { is_get = 1 }],
        };
        EquipPartDataModel part = new EquipPartDataModel().InjectData(record);
        Assert.Equal((2, 24, 3), (part.EquipCount, part.AllEquipCount, part.DataModels.Count));
    }

    [Fact]
    public void A_way_back_keeps_the_piece_as_it_was()
    {
        EquipDataModel piece = Sword(1);
        EquipPresenterElementsModel saved = new EquipRootModel { SelectEquip = piece }.Save();
        piece.EquipLevel = 9;
        Assert.Equal(1, saved.EquipData!.EquipLevel);
    }

    [Theory]
    [InlineData(4000, "", 1, false)]
    [InlineData(4000, "MinusBtn", 1, false)]
    [InlineData(4000, "MaxBtn PlusBtn", 8, false)] // Exactly enough.
    [InlineData(3999, "MaxBtn", 7, false)]
    [InlineData(3999, "MaxBtn PlusBtn", 8, true)]
    [InlineData(499, "MaxBtn", 1, true)]
    [InlineData(499, "PlusBtn PlusBtn MinBtn", 1, true)]
    public void Steps_of_an_expansion_stay_within_what_is_left(int money, string presses, int steps, bool isLack)
    {
        var offer = new PopupEquipExpansionCheckModel(currentFrame: 100, expansionCost: 5, money, luxCost: 500, expandedCountLimit: 8);
        foreach (string press in presses.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            offer.SetExpandedCountValue(Enum.Parse<StepCountBtn>(press));
        Assert.Equal((steps, 100 + 5 * steps, isLack), (offer.SelectCount, offer.ExpansionFrameCount, offer.IsLack));
        Assert.Equal((steps > 1, steps < 8), (offer.CanLower, offer.CanRaise));
    }
}
