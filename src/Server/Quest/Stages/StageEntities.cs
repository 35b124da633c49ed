/*
 * Builds the list entries and detail pages of stages from the fixed Stage and the player's
 * StageResults. AsListed gives the short form with its lock, and AsDetail adds rewards, enemies
 * and skip data. CanBeSkipped holds the skip rule, which the detail page shares with the skipping
 * of patrols and practices, so that what is shown and what is allowed agree. Callers may pass an
 * altered copy of a stage, because cost and drops are taken from the stage as given.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Converts stages into the entities of the protocol, for the lists and details of all families.</summary>
public static class StageEntities
{
    /// <summary>The skip cost that means "no ticket item".</summary>
    const int NoTicket = -1;

    /// <param name="lockText">Null for a stage that is open.</param>
    public static StageListEntity AsListed(this Call call, Stage stage, StageResults results, string? lockText) =>
        new()
        {
            quest_id = stage.Id / 1000,
            stage_no = stage.Id % 100,
            stage_id = stage.Id,
            stage_name = stage.Name,
            is_unlock = (lockText is null).AsFlag(),
            unlock_condition = lockText ?? "",
            is_clear = results.IsCleared(stage.Id).AsFlag(),
            highest_rank = results.Of(stage.Id).Rank,
            highest_score = results.Of(stage.Id).Score,
            cost_stamina = stage.Stamina,
            is_challenge = stage.IsChallenge.AsFlag(),
            cost_item_data = call.AsCost(stage.Ticket),
            enemy_illust_id = stage.Opposition().Foremost.Id,
        };

    /// <typeparam name="T">The result type; families can use a subclass with additional fields.</typeparam>
    public static T AsDetail<T>(this Call call, Stage stage, StageResults results)
        where T : QuestStageDetailResultEntity, new()
    {
        EncounterAtLevel opposition = stage.Opposition();
        // First-clear rewards up to this rank are shown as received. With a best rank of 2, those
        // for ranks 1 and 2 are marked and those for rank 3 are still open.
        int best = results.Of(stage.Id).Rank;
        // Decides both unlock_skip and the popup text below, so that a locked skip comes with its
        // reason and an open one with an empty text.
        bool canSkip = stage.CanBeSkipped(results);
        // The braces after reward_list fill the object that T has already created, rather than
        // assigning a new one, so a result type must not leave it null. Drops are shown by their
        // certain amount: 250 percent appears as two times the thing, and 30 percent as one. The
        // flag is_skip says whether this sort of stage can be skipped at all, and unlock_skip
        // whether this player may do so now.
        return new T
        {
            stage_id = stage.Id,
            stage_name = stage.Name,
            highest_rank = best,
            stage_rank_condition_list = [.. StageRules.Values.ConditionsOf(stage).Select(condition => condition.AsEntity())],
            reward_list =
            {
                first_only =
                [
                    .. stage
                        .FirstRewards()
                        .Select(each => Show(call.DescribePrize(each.Reward, each.Rank <= best), each.Rank, isReceived: each.Rank <= best)),
                ],
                drop = [.. stage.Drops.Select(drop => Show(call.Describe(drop.Certain), rank: 0, isReceived: false))],
            },
            hint_attr_type = [.. opposition.RecommendedAttributes().Select(attribute => (int)attribute)],
            hint_power = opposition.RecommendedPower,
            enemy_list = opposition.Enemies(),
            cost_stamina = stage.Stamina,
            cost_item_data = call.AsCost(stage.Ticket),
            is_skip = (!stage.IsChallenge).AsFlag(),
            skip_data = new QuestStageDetailSkipDataEntity { cost_count = NoTicket, skip_limit = StageRules.Values.MostSkips },
            unlock_skip = canSkip.AsFlag(),
            lock_skip_popup_text = canSkip ? "" : SkipLockText,
        };
    }

    /// <summary>
    /// Serves both as the popup of the detail page and as the refusal when a skip is requested too
    /// early. The line break is part of the text.
    /// </summary>
    public static string SkipLockText => "神（GOD）ランクでクリアすると\nスキップできるようになります。";

    /// <summary>
    /// Challenge stages cannot be skipped at any rank. Others need a best rank of at least TopRank,
    /// the same rank that a skipped patrol or practice is then recorded with.
    /// </summary>
    public static bool CanBeSkipped(this Stage stage, StageResults results) =>
        !stage.IsChallenge && results.Of(stage.Id).Rank >= StageRules.Values.TopRank;

    /// <summary>The price as an entity; without a price, the protocol's value for "none".</summary>
    public static UnlockCostItemEntity AsCost(this Call call, Reward? price) =>
        price is not null && call.Describe(price) is var ticket
            ? new()
            {
                item_id = ticket.Id,
                illust_id = ticket.Illust,
                cost_count = ticket.Count,
                have_count = ticket.Held,
                item_name = ticket.Name,
            }
            : new();

    /// <summary>
    /// Used for first-clear rewards and drops alike; drops pass rank 0 and are not marked as
    /// received. Rewards without equipment data get an empty equip_data instead of null.
    /// </summary>
    static QuestStageDetailRewardElementEntity Show(Description reward, int rank, bool isReceived) =>
        new()
        {
            condition_rank = rank,
            is_receive = isReceived.AsFlag(),
            reward_type = reward.Type,
            reward_id = reward.Id,
            reward_count = reward.Count,
            name = reward.Name,
            detail = reward.Text,
            rarity = reward.Rarity,
            have_count = reward.Held,
            illust_id = reward.Illust,
            attr_type = (int)reward.Attribute,
            role = (int)reward.Role,
            is_group_item = reward.IsPack.AsFlag(),
            is_limited_time = (reward.Reward.Until is not null).AsFlag(),
            equip_data = reward.Equipment ?? new(),
        };
}
