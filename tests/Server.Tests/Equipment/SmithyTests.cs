using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class SmithyTests : ServerTestBase
{
    const int Coin = ItemTable.Coin;
    static readonly int Ore = Prices.Ores[^1].Item;
    static readonly int Powder = Prices.Powder;
    static readonly int StandIn = Prices.StandIn;
    static readonly int Core = Prices.ResonanceItem;

    static SmithyPrices Prices => SmithyPrices.Values;

    /// <summary>Returns the price of awakening. <paramref name="more"/> is added to the number of the second item.</summary>
    static (int, int)[] Awakening(int more = 0) =>
        [.. EquipmentGrowth.Values.AwakeningCost.Select((cost, place) => (cost.Id, cost.Count + (place == 1 ? more : 0)))];

    static (int, int)[] Price(int kind) => [(Powder, Prices.Draws[kind].Powder), (Coin, Prices.Draws[kind].Coins)];

    // The serial numbers of the pieces of equipment with which every test begins.
    const int Fresh = 1;
    const int Copy = 2;
    const int Locked = 3;
    const int Other = 4;
    const int Grown = 5;
    const int Awakened = 6;

    static readonly Dictionary<string, (ApiName, IRequest)> wrong = new()
    {
        ["no ore"] = Feed(Fresh),
        ["no such ore"] = Feed(Fresh, (Powder, 1)),
        ["a count below 1"] = Feed(Fresh, (Ore, -1)),
        ["an ore twice"] = Feed(Fresh, (Ore, 1), (Ore, 1)),
        ["more than are held"] = Feed(Fresh, (Ore, int.MaxValue)),
        ["at the cap"] = Feed(Grown, (Ore, 1)),
        ["no material"] = Break(Fresh, []),
        ["itself"] = Break(Fresh, [Fresh]),
        ["a copy twice"] = Break(Fresh, [Copy, Copy]),
        ["a locked copy"] = Break(Fresh, [Locked]),
        ["another kind"] = Break(Fresh, [Other]),
        ["another item"] = Break(Fresh, [], (Ore, 1)),
        ["five breaks"] = Break(Fresh, [Copy], (StandIn, 4)),
        ["awakening too early"] = Awaken(Fresh, Awakening()),
        ["awakening twice"] = Awaken(Awakened, Awakening()),
        ["awakening for less"] = Awaken(Grown, Awakening(more: -1)),
        ["resonance asleep"] = Resonate(Grown, [Copy], (Core, 1)),
        ["resonance without its item"] = Resonate(Awakened, [Copy]),
        ["resonance with too much"] = Resonate(Awakened, [Copy], (StandIn, 1), (Core, 1)),
        ["two frames"] = Draw([1, 2], Price(0)),
        ["the closed frame"] = Draw([4], Price(2)),
        ["the wrong price"] = Draw([1], Price(0)),
        ["keeping nothing"] = (ApiName.EquipEnchantFix, new EquipEnchantFixRequest { u_equip_id = Awakened }),
        ["fetching nothing"] = (ApiName.EquipEnchantRecovery, new EquipEnchantRecoveryRequest { u_equip_id = Awakened }),
    };

    static EquipUseMtrlListEntity[] Items((int Id, int Count)[] items) =>
        [.. items.Select(item => new EquipUseMtrlListEntity { item_id = item.Id, use_count = item.Count })];

    static (ApiName, IRequest) Feed(int piece, params (int, int)[] items) =>
        (ApiName.EquipStrengExec, new EquipStrengthenExecRequest { u_equip_id = piece, mtrl_list = Items(items) });

    static (ApiName, IRequest) Break(int piece, int[] copies, params (int, int)[] items) =>
        (
            ApiName.EquipLimitBreakExec,
            new EquipBreakLimitExecRequest { u_equip_id = piece, mtrl_data = { u_equip_id_list = copies, item_list = Items(items) } }
        );

    static (ApiName, IRequest) Awaken(int piece, params (int, int)[] items) =>
        (ApiName.EquipAwakeExec, new EquipAwakeExecRequest { u_equip_id = piece, mtrl_data = { item_list = Items(items) } });

    static (ApiName, IRequest) Resonate(int piece, int[] copies, params (int, int)[] items) =>
        (
            ApiName.EquipResonanceExec,
            new EquipResonanceExecRequest { u_equip_id = piece, mtrl_data = { u_equip_id_list = copies, item_list = Items(items) } }
        );

    static (ApiName, IRequest) Draw(int[] frames, params (int, int)[] items) =>
        (
            ApiName.EquipEnchantExec,
            new EquipEnchantExecRequest
            {
                u_equip_id = Awakened,
                frame_no_list = frames,
                mtrl_data = { item_list = Items(items) },
            }
        );

    Task<T> Ask<T>((ApiName Name, IRequest Body) request)
        where T : new() => Ask<T>(request.Name, request.Body);

    async Task Begin()
    {
        await SignIn();
        OwnedEquipment fresh = new() { Id = 31003 };
        OwnedEquipment grown = fresh with { Level = 50, LimitBreaks = 4 };
        Enchant[] frames = [new(4000, 2), new(4001, 3), new(4002, 4), new(3000, 5)];
        OwnedEquipment[] pieces =
        [
            fresh,
            fresh,
            fresh with
            {
                IsLocked = true,
            },
            new() { Id = 10001 },
            grown,
            grown with
            {
                Enchants = frames,
            },
        ];
        Arrange(call =>
        {
            call.Player.Get<EquipmentBook>().Pieces = [.. pieces.Select((piece, place) => piece with { Serial = place + 1 })];
            call.Grant([
                Reward.Coins(900_000),
                .. ((int[])[Ore, Powder, StandIn, Core, 14001, 14002]).Select(item => Reward.Item(item, 50)),
            ]);
        });
    }

    [Fact]
    public async Task What_is_wrong_is_refused_with_a_notice_and_changes_nothing()
    {
        await Begin();
        int coins = Held(Coin);
        foreach (var (what, (name, request)) in wrong)
        {
            await Ask<EquipEnchantFixRepository>(name, request);
            Assert.Equal((what, Refusal.NoticeOnly, coins, 6), (what, Envelope.code, Held(Coin), Player.Get<EquipmentBook>().Pieces.Count));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Experience_beyond_the_cap_is_lost_and_charged_up_to_the_caps_total(bool isAlmostAtCap)
    {
        await Begin();
        EquipmentGrowth.Grade grade = EquipmentTable.Get(10001).Grade;
        int cap = grade.Caps[0];
        Arrange(call => call.Piece(Other).Level = isAlmostAtCap ? cap - 1 : 1);
        int coins = Held(Coin);
        RewriteEquipDataEntity now = (await Ask<EquipStrengthenExecRepository>(Feed(Other, (Ore, 1)))).result.rewrite_equip_data;
        Assert.Equal(
            (cap, 0, grade.Exp.Width(cap), grade.Exp.Start(cap) * Prices.CoinsPerExp),
            (now.lv, now.current_exp, now.max_exp, coins - Held(Coin))
        );
    }

    [Fact]
    public async Task The_first_resonance_opens_the_rare_frame_and_raises_cap_and_ability()
    {
        await Begin();
        var answer = await Ask<EquipResonanceExecRepository>(Resonate(Awakened, [Copy], (Core, 1)));
        RewriteEquipResonanceEntity now = answer.result.rewrite_equip_data;
        Assert.Equal((55, 6, 1), (now.max_lv, now.skill_data.lv, now.enchant_frame_list[3].is_enchant_release));
        Assert.Contains(now.lottery_enchant_skill_list[3].skill_enchant_list, effect =>
            effect is { is_gray_down: 1, skill_type_icon_id: > 0 }
        );
    }

    [Fact]
    public async Task A_draw_survives_a_restart_and_names_the_next_midnight()
    {
        await Begin();
        EquipEnchantExecResultEntity drawn = (await Ask<EquipEnchantExecRepository>(Draw([1, 2, 3], Price(0)))).result;
        await Restart();
        var request = new EquipEnchantRecoveryRequest { u_equip_id = Awakened };
        Assert.Equivalent(drawn, (await Ask<EquipEnchantRecoveryRepository>(ApiName.EquipEnchantRecovery, request)).result);
        Assert.Equal("2026-04-02 00:00:00", drawn.reset_date);
    }
}
