/*
 * Checks how server records become the models of units, sisters, skills and profile cards, without
 * a running scene. Each test fills only the record fields that it needs, turns the record into a
 * model with Of or InjectData, and compares what the model gives. Many inputs are incomplete or
 * unusual: null blocks, surplus skills, and flags other than 0 and 1.
 */
namespace VEM.Tests;

public sealed class UnitModelTests
{
    /// <summary>
    /// The icon number is 100 above the skill id, so a test can't pass by mixing up the two.
    /// </summary>
    static SkillEntity Skill(SkillKind kind, int id, int isUnlock = 1) =>
        new()
        {
            skill_data_type = (int)kind,
            skill_id = id,
            icon_id = 100 + id,
            is_unlock = isUnlock,
        };

    /// <summary>
    /// The same parameter type may occur more than once in a piece, since the values are kept as a
    /// list and not keyed by type.
    /// </summary>
    static EquipListEntity Piece(EquipType type, params (EquipParameterType Type, int Value)[] values) =>
        new()
        {
            equip_type = (int)type,
            parameter_list =
            [
                .. values.Select(value => new EquipParameterListEntity { parameter_type = (int)value.Type, parameter_value = value.Value }),
            ],
        };

    /// <summary>
    /// There are two EX slots, filled in the order of the record, so id 5 finds no place. The
    /// unison slot holds just one skill and the later record wins: 6 replaces 3. An is_unlock of 2
    /// counts as locked; only the skills with 1 come out unlocked.
    /// </summary>
    [Fact]
    public void Skills_go_to_their_slots_and_a_third_EX_skill_is_passed_over()
    {
        using UnitModel unit = UnitModel.Of(
            new UnitEntity
            {
                skill_data =
                [
                    Skill(SkillKind.Sister, 1),
                    Skill(SkillKind.Ex, 2),
                    Skill(SkillKind.Unison, 3),
                    Skill(SkillKind.Ex, 4, isUnlock: 2),
                    Skill(SkillKind.Ex, 5),
                    Skill(SkillKind.Unison, 6),
                ],
            }
        );

        Assert.Equal([(2, true), (4, false)], unit.Skills.Select(skill => (skill.Id, skill.IsUnlocked)));
        Assert.Equal((6, 1), (unit.UnisonSkill.Id, unit.SisterSkill.Id));
    }

    [Fact]
    public void A_slot_that_the_next_record_leaves_empty_asks_for_no_picture()
    {
        using UnitModel unit = UnitModel.Of(new UnitEntity { skill_data = [Skill(SkillKind.Ex, 1), Skill(SkillKind.Ex, 2)] });

        // The same model is filled a second time, now with one skill. Slot 1 still held skill 2,
        // so it has to be emptied and not merely left alone.
        unit.InjectData(new UnitEntity { skill_data = [Skill(SkillKind.Ex, 3)] });

        Assert.Equal((0, "", ""), (unit.Skills[1].Id, unit.Skills[1].GetIconPath(), unit.Skills[1].GetIconBgPath()));
    }

    /// <summary>
    /// Picture names are padded to at least four digits (150 gives 0150) and longer numbers stay
    /// whole (20001). Numbers 1 and 99 have neither picture nor frame, while 850 and 5000 have a
    /// picture but no frame.
    /// </summary>
    [Theory]
    [InlineData(1, "", "")]
    [InlineData(99, "", "")]
    [InlineData(150, "skill_0150.png", "btn_skill_attack.png")]
    [InlineData(799, "skill_0799.png", "btn_skill_special.png")]
    [InlineData(850, "skill_0850.png", "")]
    [InlineData(5000, "skill_5000.png", "")]
    [InlineData(20001, "skill_20001.png", "btn_skill_knockback.png")]
    public void An_icons_number_names_its_picture_and_its_frame(int id, string icon, string frame)
    {
        Assert.Equal((icon, frame), (Path.GetFileName(SkillModel.IconPath(id)), Path.GetFileName(SkillModel.IconBgPath(id))));
        // GetFileName also gives an empty text for a path that ends in a slash. This line makes
        // sure that a missing frame means an empty path, not a bare folder.
        Assert.Equal(frame == "", SkillModel.IconBgPath(id) == "");
    }

    [Fact]
    public void Records_without_their_blocks_give_what_there_is()
    {
        using UnitModel unit = UnitModel.Of(
            new UnitEntity
            {
                camp = 2,
                camp_list = null!,
                status_data = null!,
                resist_data = null!,
                skill_data = null!,
                unique_skill_data = null!,
                equip_data = null!,
                sp_equip_types = null!,
                specific_gauge_data = null!,
                strengthen_flag_list = null!,
            }
        );
        using SisterModel sister = SisterModel.Of(
            new SisterEntity
            {
                active_skill_data = null!,
                support_skill_data = { lv = 3, next_lv_list = null! },
                extra_support_skill_data = { release_skill_data = null! },
            }
        );

        // Without a camp_list the union list falls back on the single camp value, 2.
        Assert.Equal([2], unit.UnionList);
        Assert.False(unit.IsSpecificGauge());
        // A unit without strengthen flags can't match a strengthen filter, so it is left out
        // instead of causing an error.
        Assert.Empty(UnitListUtiility.FilterUnits([unit], UnitListUtiility.NoFilter.With((int)UnitFilterType.Strengthen, 0)));
        // The missing active block gives level 0, while the support block keeps its level 3
        // although its list of further levels is null.
        Assert.Equal((0, 3), (sister.ActiveSkillModel.Level, sister.SupportSkillModel.Level));
        Assert.Empty(sister.ExSupportSkillModel.CostItemList);
    }

    /// <summary>
    /// Hp is 3,000,000,000 + 100 + 50, more than an int can hold. Wait falls by 3 at both ends,
    /// from the bonus's min_wt 1 and the piece's 2; its max_wt 5 doesn't enter. Critical is 155 +
    /// 45, shown as hundredths. Ex is 20 + 5, RecoverEx 50 + 7 and Weight 3 + 1, though the unit's
    /// own weight shows as an empty text. Attack ends 15 above the plain sum of 500 + 20 + 30 + 40,
    /// and the sword that carries it is of a type listed in sp_equip_types.
    /// </summary>
    [Theory]
    [InlineData(TeamStatusType.Hp, "3000000000", "3000000150")]
    [InlineData(TeamStatusType.Attack, "500", "605")]
    [InlineData(TeamStatusType.Wait, "10～14", "7～11")]
    [InlineData(TeamStatusType.Critical, "1.55", "2.00")]
    [InlineData(TeamStatusType.Ex, "20", "25")]
    [InlineData(TeamStatusType.RecoverEx, "50", "57")]
    [InlineData(TeamStatusType.Weight, "", "4")]
    public void The_total_adds_the_love_bonus_and_every_worn_parameter(TeamStatusType type, string own, string total)
    {
        using UnitModel unit = UnitModel.Of(
            new UnitEntity
            {
                status_data =
                {
                    base_data = new()
                    {
                        hp = 3_000_000_000,
                        attack = 500,
                        min_wt = 10,
                        max_wt = 14,
                        critical = 155,
                        init_ex_gauge = 20,
                        ex_gauge_rate = 50,
                        weight = 3,
                    },
                    add_love_lv = new()
                    {
                        hp = 100,
                        attack = 20,
                        min_wt = 1,
                        max_wt = 5,
                        weight = 1,
                    },
                },
                sp_equip_types = [(int)EquipType.Sword],
                equip_data =
                [
                    Piece(EquipType.Sword, (EquipParameterType.ATK, 30), (EquipParameterType.ATK, 40), (EquipParameterType.CRT, 45)),
                    Piece(EquipType.None, (EquipParameterType.HP, 50), (EquipParameterType.WAIT, 2)),
                    Piece(EquipType.None, (EquipParameterType.START_EX, 5), (EquipParameterType.EX, 7)),
                ],
            }
        );

        Assert.Equal((own, total), (unit.Status.GetStatusTypeText(type), unit.GetTotalStatusTypeText(type)));
        // Only the sword's type is in sp_equip_types, so only that piece is marked.
        Assert.Equal([true, false, false], unit.Equips.Select(piece => piece.IsSpFlg));
    }

    [Fact]
    public void A_sisters_further_levels_carry_their_costs()
    {
        // The numbers all differ, so the check of the item below would notice two swapped fields.
        SisterCostItemData cost = new()
        {
            item_id = 7,
            cost_count = 3,
            have_count = 2,
            illust_id = "0123",
        };
        using SisterModel sister = SisterModel.Of(
            new SisterEntity
            {
                active_skill_data =
                {
                    next_lv_list =
                    [
                        new()
                        {
                            lv = 2,
                            is_strengthen = 2,
                            cost_item_list = [cost],
                        },
                        new() { lv = 3, cost_item_list = null! },
                    ],
                },
                extra_support_skill_data = { extra_support_skill_flg = 1 },
            }
        );

        IReadOnlyList<SisterSkillInfoModel> levels = sister.ActiveSkillModel.NextLevelModelList;
        // Here a flag of 2 counts as set, unlike is_unlock of a skill. The level without the flag
        // reads as false, and its null cost list becomes an empty one.
        Assert.Equal([(2, true, 1), (3, false, 0)], levels.Select(level => (level.Level, level.IsStrengthen, level.CostItemList.Count)));
        ItemModel item = levels[0].CostItemList[0];
        Assert.Equal((7, 3, 2, "0123"), (item.GetIdValue(), item.GetCountValue(), item.GetHaveCount(), item.GetPathValue()));
        // IsReleased and IsRelease are two separate properties: the flag of 1 sets the first and
        // leaves the second false.
        Assert.Equal((true, false), (sister.ExSupportSkillModel.IsReleased, sister.ExSupportSkillModel.IsRelease));
    }

    [Fact]
    public void A_profile_card_shows_the_second_form_only_when_it_is_made_from_a_record()
    {
        var entity = new UnitEntity
        {
            unit_id = 5,
            unit_view_type = 2,
            guardian_star = "ベガ",
        };
        using UnitModel unit = UnitModel.Of(entity);

        // The cards are compared as whole values, so any further property that Of filled in
        // differently would fail this too.
        Assert.Equal(
            new UnitProfileCardModel
            {
                UnitId = 5,
                UnitViewType = 2,
                GuardianStart = "ベガ",
            },
            UnitProfileCardModel.Of(entity)
        );
        // The same unit gives view type 1 when the card is made from its model, although the
        // record says 2.
        Assert.Equal(1, UnitProfileCardModel.Of(unit).UnitViewType);
    }
}
