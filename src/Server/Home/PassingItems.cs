/*
 * Keeps batches with an end time beside the ordinary count of items, which lives in the bag or the
 * wallet. Add only records a batch and gives no item. Expired items are taken when Warn runs, so
 * until then they still count as held.
 */
using System.Globalization;
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Items of a player that can only be used for a while.</summary>
public sealed class PassingItems
{
    public sealed record Batch(int Item, int Count, DateTimeOffset End);

    public List<Batch> Batches { get; set; } = [];

    /// <param name="days">Today included.</param>
    public static void Add(Call call, int item, int count, int days) =>
        call
            .Player.Get<PassingItems>()
            .Batches.Add(new Batch(item, count, new DateTimeOffset(call.Now.Date.AddDays(days), call.Now.Offset)));

    /// <summary>
    /// A batch stays listed after its items are spent, until Warn drops it, so the held count is
    /// checked too.
    /// </summary>
    public static bool IsAny(Call call) =>
        call.Player.Get<PassingItems>().Batches.Exists(batch => batch.End > call.Now && call.Held(batch.Item) > 0);

    /// <summary>Takes what has expired, and names the rest.</summary>
    public static HomeNearingExpirationItemDataEntity[] Warn(Call call)
    {
        var passing = call.Player.Get<PassingItems>();
        var bag = call.Player.Get<Items>();
        // The player may have used some already: of an expired batch of 3 with 1 left in the bag,
        // 1 is taken.
        foreach (Batch gone in passing.Batches.Where(batch => batch.End <= call.Now))
            bag.Pay(gone.Item, Math.Min(gone.Count, bag.Count(gone.Item)));
        // This follows the payments, which need the expired batches still listed and can use up
        // the bag's last items.
        passing.Batches.RemoveAll(batch => batch.End <= call.Now || bag.Count(batch.Item) == 0);
        return [.. passing.Batches.Select(batch => Describe(call, batch))];
    }

    static HomeNearingExpirationItemDataEntity Describe(Call call, Batch batch)
    {
        Item item = ItemTable.Find(batch.Item)!;
        // An end at midnight is shown as 23:59 of the day before, and 30 hours left round up to 2
        // days.
        return new HomeNearingExpirationItemDataEntity
        {
            item_id = batch.Item,
            item_type = ItemRewards.ItemReward,
            item_name = item.Name,
            illust_id = item.Illust,
            rarity = item.Rarity,
            detail = item.Text,
            have_count = Math.Min(batch.Count, call.Held(batch.Item)),
            limit_date_text = $"あと{Math.Ceiling((batch.End - call.Now).TotalDays)}日",
            end_date = batch.End.AddMinutes(-1).ToString("yyyy/MM/dd HH:mm", CultureInfo.InvariantCulture),
            // Tickets are for the first of the draws.
            gacha_id = item.Use == "ticket" ? 1 : 0,
        };
    }
}
