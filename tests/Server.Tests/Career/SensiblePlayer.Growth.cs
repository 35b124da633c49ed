using VEM.Network.Domain;

namespace VEM.Server.Tests;

// How the player uses what was earned: everything goes to the five characters who fight, in equal shares.
public abstract partial class SensiblePlayer
{
    const int ByAttack = 2;

    static CharacterGrowth Growth => CharacterGrowth.Values;

    async Task Grow()
    {
        foreach (var (index, id) in Members.OrderBy(member => member.Level).Select(member => member.Id).Index())
        {
            await Train(id, sharers: Team.MostCharacters - index);
            await Befriend(id);
            if (Owned(id) is var owned && owned.Level == owned.MaxLevel && CanPay(Growth.ReleaseCost(owned.Who, owned.Releases)))
                await Do(ApiName.LvLimitExec, new LevelLimitExecRequestEntity { unit_id = id, exec_count = 1 });
            while (Growth.BreakCost(Owned(id)) is { } pieces && CanPay(pieces))
                await Do(ApiName.RarityUpExec, new RarityUpExecRequestEntity { unit_id = id, exec_count = 1 });
        }
        while (Members.MinBy(member => member.FirstSkillLevel) is { } pupil && CanPay(Growth.SkillCost(pupil.FirstSkillLevel)))
        {
            ExSkillStrengthenRequestEntity step = new() { ex_skill_id = pupil.AsEntity().skill_data[0].skill_id, exec_count = 1 };
            await Do(
                ApiName.ExSkillStrengthenExec,
                new ExSkillStrengthenExecRequestEntity { unit_id = pupil.Id, exec_strengthen_list = [step] }
            );
        }
    }

    OwnedCharacter Owned(int id) => Player.Get<CharacterBook>().Get(id);

    async Task Train(int id, int sharers)
    {
        OwnedCharacter owned = Owned(id);
        int room = Growth.Exp.Start(owned.MaxLevel) - Growth.Exp.Start(owned.Level) - owned.Exp;
        LvStrengthenExecMaterialEntity[] stones =
        [
            .. Share(Nourishment.Values.Exp, sharers, room)
                .Select(use => new LvStrengthenExecMaterialEntity { item_id = use.Id, use_count = use.Count }),
        ];
        if (stones.Length > 0)
            await Do(ApiName.UnitStrengthenExec, new LvStrengthenExecRequestEntity { unit_id = id, mtrl_list = stones });
    }

    async Task Befriend(int id)
    {
        LoveLvUpUseMtrlEntity[] gifts =
        [
            .. Share(Nourishment.Values.GiftsFor(id), sharers: 1, room: Growth.Love.Sum(level => level.Exp))
                .Select(use => new LoveLvUpUseMtrlEntity { item_id = use.Id, use_count = use.Count }),
        ];
        if (gifts.Length > 0 && Owned(id).LoveLevel < Growth.MaxLoveLevel)
            await Do(ApiName.LoveLevelExec, new LoveLvUpExecRequestEntity { unit_id = id, mtrl_list = gifts });
    }

    async Task Equip()
    {
        int[] team = [.. Members.Select(member => member.Id)];
        foreach (int benched in Worn().Select(piece => piece.Wearer).Except(team).ToArray())
            await Do(ApiName.CharaRemoveEquip, new CharaDetailRemoveEquipRequestEntity { unit_id = benched });
        foreach (int id in team)
            await Do(ApiName.CharaAutoEquip, new UnitAutoEquipRequestEntity { unit_id = id, priority_type = ByAttack });
        foreach (OwnedEquipment piece in Worn().Where(piece => piece.Level == piece.MaxLevel))
            await BreakLimit(piece);
        OwnedEquipment[] growing = [.. Worn().Where(piece => piece.Level < piece.MaxLevel).OrderBy(piece => piece.Level)];
        foreach (var (index, piece) in growing.Index())
            await Temper(piece, sharers: growing.Length - index);
    }

    OwnedEquipment[] Worn() => [.. Player.Get<EquipmentBook>().Pieces.Where(piece => piece.Wearer != 0)];

    async Task BreakLimit(OwnedEquipment piece)
    {
        if (
            piece.LimitBreaks < piece.Kind.Grade.MaxLimitBreaks
            && Player.Get<EquipmentBook>().Pieces.Find(other => other.Id == piece.Id && other.Wearer == 0) is { } copy
            && CanPay(Reward.Coins(SmithyPrices.Values.LimitBreakCoins[piece.Kind.Rarity] * (piece.LimitBreaks + 1)))
        )
            await Do(
                ApiName.EquipLimitBreakExec,
                new EquipBreakLimitExecRequest { u_equip_id = piece.Serial, mtrl_data = { u_equip_id_list = [copy.Serial] } }
            );
    }

    /// <summary>Strengthens a piece of equipment. Half of the coins are kept for the characters.</summary>
    async Task Temper(OwnedEquipment piece, int sharers)
    {
        (SmithyPrices prices, ExpCurve curve) = (SmithyPrices.Values, piece.Kind.Grade.Exp);
        int room = Math.Min(
            curve.Start(piece.MaxLevel) - curve.Start(piece.Level) - piece.Exp,
            Held(ItemTable.Coin) / 2 / prices.CoinsPerExp / sharers
        );
        EquipUseMtrlListEntity[] ores =
        [
            .. Share(prices.Ores.ToDictionary(ore => ore.Item, ore => ore.Exp), sharers, room)
                .Select(use => new EquipUseMtrlListEntity { item_id = use.Id, use_count = use.Count }),
        ];
        if (ores.Length > 0 && Held(ItemTable.Coin) > prices.CoinsPerExp * (room + prices.Ores[1].Exp))
            await Do(ApiName.EquipStrengExec, new EquipStrengthenExecRequest { u_equip_id = piece.Serial, mtrl_list = ores });
    }

    /// <summary>
    /// Divides the total worth of the player's items by <paramref name="sharers"/>, and returns items of about this worth, the most
    /// valuable first. If <paramref name="room"/> is less, their worth is about <paramref name="room"/>.
    /// </summary>
    IEnumerable<Reward> Share(Dictionary<int, int> worths, int sharers, int room)
    {
        int share = worths.Sum(item => Held(item.Key) * item.Value) / sharers;
        int left = Math.Min(share, room);
        foreach (var (item, worth) in worths.OrderByDescending(item => item.Value))
        {
            bool mayOvershoot = worth == worths.Where(each => Held(each.Key) > 0).Select(each => each.Value).DefaultIfEmpty().Min();
            int count = Math.Min(Held(item), (left + (mayOvershoot ? worth - 1 : 0)) / worth);
            if (left > 0 && count > 0)
            {
                left -= count * worth;
                yield return Reward.Item(item, count);
            }
        }
    }
}
