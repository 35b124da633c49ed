/*
 * Turns an OwnedSister into the record that clients get, joining her fixed data, the texts of her
 * skills and her present growth. Describe is the entry point and has Support, Active and Extra
 * build one part each. The two levelled skills take their further levels from LevelsAfter, which
 * prices each with SisterGrowth, and all three parts convert prices through the private Describe.
 * Nothing here changes the sister or takes payment; the flags only tell what the player could pay
 * at this moment.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Creates the records of sisters for all answers.</summary>
public static class SisterEntities
{
    static SisterGrowth Growth => SisterGrowth.Values;

    /// <summary>A sister with her further levels, and whether the player can currently pay for them.</summary>
    public static SisterEntity Describe(this Call call, OwnedSister owned)
    {
        // Who looks her id up in the sister table with an indexer, so an id that the table lacks
        // throws here instead of giving an empty record.
        Sister who = owned.Who;
        // The skills are looked up once and handed to the three parts, so that they all describe
        // the same set.
        SisterSkills skills = SisterSkills.Of(who.Id);
        return new SisterEntity
        {
            u_sister_unit_id = owned.Serial,
            sister_unit_id = who.Id,
            character_id = who.CharacterId,
            character_name = who.Name,
            character_name_kana = who.Reading,
            sister_name = who.Nickname,
            unit_illust_id = who.Id,
            attr_type = (int)who.Attribute,
            role = (int)who.Role,
            camp = (int)who.Camp,
            notice_flg = owned.IsNew.AsFlag(),
            support_skill_detail_display = skills.SupportText(owned.SupportLevel),
            support_skill_data = Support(call, owned, skills),
            active_skill_data = Active(call, owned, skills),
            extra_support_skill_data = Extra(call, owned, skills),
        };
    }

    /// <summary>
    /// Describes the present level and each one after it. Prices run from the present level, not
    /// from the level before: with a maximum of 10 and a sister at 8, the list holds 9 with one
    /// step's price and 10 with the price of both steps. At the maximum the list is empty.
    /// </summary>
    static SisterSupportSkillData Support(Call call, OwnedSister owned, SisterSkills skills) =>
        new()
        {
            support_skill_id = skills.SupportId,
            skill_name = skills.Support.Name,
            skill_detail = skills.SupportText(owned.SupportLevel),
            icon_id = skills.Support.IconId,
            lv = owned.SupportLevel,
            max_lv = Growth.MaxSkillLevel,
            next_lv_list =
            [
                .. LevelsAfter(owned.SupportLevel)
                    .Select(next => new SisterSupportSkillNextLevelData
                    {
                        lv = next.Level,
                        skill_name = skills.Support.Name,
                        skill_detail = skills.SupportText(next.Level),
                        icon_id = skills.Support.IconId,
                        is_strengthen = call.CanPay(next.Cost).AsFlag(),
                        cost_item_list = Describe(call, next.Cost),
                    }),
            ],
        };

    /// <summary>
    /// Works as Support does, but follows ActiveLevel, so the two skills can offer different
    /// further levels. The kind of skill is repeated in each entry, since it doesn't depend on the
    /// level.
    /// </summary>
    static SisterActiveSkillData Active(Call call, OwnedSister owned, SisterSkills skills) =>
        new()
        {
            active_skill_id = skills.ActiveId,
            skill_type = (int)skills.Kind,
            skill_name = skills.Active.Name,
            skill_detail = skills.ActiveText(owned.ActiveLevel),
            icon_id = skills.Active.IconId,
            lv = owned.ActiveLevel,
            max_lv = Growth.MaxSkillLevel,
            next_lv_list =
            [
                .. LevelsAfter(owned.ActiveLevel)
                    .Select(next => new SisterActiveSkillNextLevelData
                    {
                        lv = next.Level,
                        skill_type = (int)skills.Kind,
                        skill_name = skills.Active.Name,
                        skill_detail = skills.ActiveText(next.Level),
                        icon_id = skills.Active.IconId,
                        is_strengthen = call.CanPay(next.Cost).AsFlag(),
                        cost_item_list = Describe(call, next.Cost),
                    }),
            ],
        };

    /// <summary>
    /// The release flag is set only while she lacks the extra support and the player can pay for
    /// it. The shown text adds the drop bonus from SearchRules to the skill's own, so a change to
    /// that rule changes the text too. The braces after release_skill_data fill the object that the
    /// new record already holds; they don't create one.
    /// </summary>
    static SisterExtraSupportSkillData Extra(Call call, OwnedSister owned, SisterSkills skills) =>
        new()
        {
            extra_support_skill_id = skills.ExtraId,
            extra_support_skill_flg = owned.HasExtra.AsFlag(),
            is_release = (!owned.HasExtra && call.CanPay(Growth.ExtraCost)).AsFlag(),
            release_skill_data =
            {
                skill_name = skills.Extra.Name,
                skill_detail = $"{skills.ExtraText}\nまとめてスキップに適用すると、ドロップ率+{SearchRules.Values.SisterBonus}%。",
                icon_id = skills.Extra.IconId,
                cost_item_list = Describe(call, Growth.ExtraCost),
            },
        };

    /// <summary>Each with the total price from the current level.</summary>
    static IEnumerable<(int Level, Reward[] Cost)> LevelsAfter(int level) =>
        Enumerable.Range(level + 1, Growth.MaxSkillLevel - level).Select(next => (next, Growth.SkillCost(level, next)));

    /// <summary>
    /// Keeps the order of the prices and sets the amount that the player holds beside the amount
    /// needed, so that a client can show both.
    /// </summary>
    static SisterCostItemData[] Describe(Call call, Reward[] cost) =>
        [
            .. cost.Select(call.Describe)
                .Select(item => new SisterCostItemData
                {
                    item_id = item.Id,
                    cost_count = item.Count,
                    item_name = item.Name,
                    detail = item.Text,
                    rarity = item.Rarity,
                    have_count = item.Held,
                    illust_id = item.Illust,
                }),
        ];
}
