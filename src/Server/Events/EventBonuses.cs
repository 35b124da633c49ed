/*
 * Applies an event's bonus percentages to drops and lists them for the client. FoundBy adds up a
 * team's percentages and hands them to Raise, which leaves rewards that fail Collects unchanged
 * and rounds down: 7 items with 25% become 8. FoundBy reads the given event's own Bonus, so a
 * caller who wants the shared bonuses must pass the result of WithSharedBonus, whereas the two
 * lists call it themselves.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The bonus of a character, which is the same in the popup, in the teams and for the drops.</summary>
public static class EventBonuses
{
    /// <summary>
    /// The kind is checked too, since a character's id could equal an item's.
    /// </summary>
    public static bool Collects(this GameEvent of, Reward thing) => thing.Kind == RewardKind.Item && of.Items.Contains(thing.Id);

    /// <param name="bonus">In percent. It only affects the event's own items.</param>
    public static Reward Raise(this GameEvent of, Reward drop, int bonus) =>
        of.Collects(drop) ? drop with { Count = drop.Count * (100 + bonus) / 100 } : drop;

    /// <summary>Returns this number of the event's item, raised by the team's bonuses.</summary>
    public static Reward FoundBy(this GameEvent of, Team team, int count) =>
        of.Raise(
            Reward.Item(of.Items[0], count),
            team.Characters.Sum(of.Bonus.OfCharacter) + team.Sisters.Sum(sister => of.Bonus.OfSister(sister.Id))
        );

    /// <summary>
    /// Only the percentages come from the shared bonus; Row gets the event as passed, so the items
    /// shown are its own.
    /// </summary>
    public static EventEffectUnitEntity[] BonusCharacters(this Call call, GameEvent of) =>
        [
            .. from each in call.WithSharedBonus(of).Bonus.Characters
            let who = CharacterTable.Get(each.Key)
            select Row(call, of, Reward.Character(who.Id), (who.Name, who.Nickname), each.Value),
        ];

    public static EventEffectUnitEntity[] BonusSisters(this Call call, GameEvent of) =>
        [
            .. from each in call.WithSharedBonus(of).Bonus.Sisters
            let who = SisterTable.Get(each.Key)
            select Row(call, of, Reward.Sister(who.Id), (who.Name, who.Nickname), each.Value),
        ];

    /// <summary>
    /// Every item of the event gets the same rate, as Raise doesn't distinguish between them
    /// either.
    /// </summary>
    static EventEffectUnitEntity Row(Call call, GameEvent of, Reward who, (string Own, string Nick) name, int rate) =>
        new()
        {
            unit_id = who.Id,
            unit_illust_id = who.Id,
            character_name = name.Own,
            unit_name = name.Nick,
            is_possession = (call.Held(who) > 0).AsFlag(),
            effect_rate = rate,
            effect_rate_text = $"イベントアイテム+{rate}%",
            target_item_list =
            [
                .. of.Items.Select(item => new EventEffectItemEntity
                {
                    item_id = item,
                    illust_id = call.Describe(Reward.Item(item)).Illust,
                    effect_rate = rate,
                }),
            ],
        };
}
