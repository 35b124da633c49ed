namespace VEM.Server;

/// <summary>
/// The exchange for leftovers. Players who have grown nearly all characters find more items than they can ever use, and these should not be
/// worthless.
/// </summary>
static class Leftovers
{
    static readonly Dictionary<int, Reward> coins = Tables.Read<Dictionary<int, Reward>>("World/Leftovers");

    static CharacterGrowth Growth => CharacterGrowth.Values;

    public static bool Takes(Item item) => item.Use is ItemUse.Growth or ItemUse.Attribute or ItemUse.Skill or ItemUse.Present;

    /// <summary>A product for each thing of which this player has more than growth can take.</summary>
    public static IEnumerable<Product> Of(Call call)
    {
        Needs needs = Needs.Of(call);
        return from item in call.Player.Get<ItemBook>().Ids(call.Now).Select(ItemTable.Get)
            where Takes(item)
            let surplus = call.Held(item.Id) - needs.For(item)
            where surplus > 0
            select new Product(item.Id, [coins[item.Rarity]], Reward.Item(item.Id), "るくすきんか")
            {
                Stock = (int)surplus,
                IsSurplus = true,
            };
    }

    /// <summary>What all characters together still need to be fully grown, including those whom the player doesn't own yet.</summary>
    /// <param name="Exp">The needed experience, from any kind of stones; <paramref name="Love"/> is the same for gifts.</param>
    sealed record Needs(ILookup<int, int> Items, long Exp, long Love)
    {
        public static Needs Of(Call call)
        {
            OwnedCharacter[] characters =
            [
                .. CharacterTable.All.Select(who => call.Player.Get<CharacterBook>().Find(who.Id) ?? OwnedCharacter.Fresh(who.Id)),
            ];
            IEnumerable<OwnedSister> sisters = SisterTable.All.Select(who =>
                call.Player.Get<SisterBook>().Find(who.Id) ?? new OwnedSister { Id = who.Id }
            );
            return new(
                characters.SelectMany(CostsOf).Concat(sisters.SelectMany(CostsOf)).ToLookup(cost => cost.Id, cost => cost.Count),
                characters.Sum(her => (long)Growth.Exp.Start(Growth.Caps[^1]) - Growth.Exp.Start(her.Level) - her.Exp),
                characters.Sum(her => (long)Growth.Love.Skip(her.LoveLevel).SkipLast(1).Sum(level => level.Exp) - her.LoveExp)
            );
        }

        static IEnumerable<Reward> CostsOf(OwnedCharacter her) =>
            [
                .. Growth.Releases.Skip(her.Releases).SelectMany((_, i) => Growth.ReleaseCost(her.Who, her.Releases + i)!),
                .. Growth.SkillCosts.Skip(her.FirstSkillLevel - 1).SelectMany(cost => cost),
                .. Growth.SkillCosts.Skip(her.SecondSkillLevel - 1).SelectMany(cost => cost),
            ];

        static IEnumerable<Reward> CostsOf(OwnedSister sister)
        {
            SisterGrowth growth = SisterGrowth.Values;
            return
            [
                .. growth.SkillCost(sister.SupportLevel, growth.MaxSkillLevel),
                .. growth.SkillCost(sister.ActiveLevel, growth.MaxSkillLevel),
                .. sister.HasExtra ? [] : growth.ExtraCost,
            ];
        }

        /// <summary>How many of an item can still be used.</summary>
        public long For(Item item) =>
            item.Use switch
            {
                ItemUse.Growth => (Exp + Nourishment.Values.Exp[item.Id] - 1) / Nourishment.Values.Exp[item.Id],
                ItemUse.Present => (Love + Nourishment.Values.Love[item.Id] - 1) / Nourishment.Values.Love[item.Id],
                _ => Items[item.Id].Sum(),
            };
    }
}
