/*
 * Tests changing equipment by hand and by the automatic choice, on a server set to Start.Seasoned.
 * Wear sends a full set of slots for one unit. Pieces reads the armory on the server, so the tests
 * compare what is really worn and not only what the answers say.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class WearingTests : ServerTest
{
    const int Akari = 1001001;
    const int Ruri = 1002001;
    const int AkarisOwn = 31003;

    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.Seasoned };

    /// <summary>
    /// Each use reads the armory again, so a value from before a request has to be copied first.
    /// </summary>
    OwnedEquipment[] Pieces => Arrange(call => call.Player.Get<Armory>().Pieces.ToArray());

    int SerialOf(int id) => Pieces.First(piece => piece.Id == id).Serial;

    Task<CharaDetailChangeEquipResultRepository> Wear(int unit, params (int Part, int Serial)[] slots) =>
        Ask<CharaDetailChangeEquipResultRepository>(
            ApiName.CharaChangeEquip,
            new CharaDetailChangeEquipRequestEntity
            {
                unit_id = unit,
                change_equip_list = [.. slots.Select(slot => new ChangeEquipEntity { equip_part = slot.Part, u_equip_id = slot.Serial })],
            }
        );

    [Fact]
    public async Task A_set_that_does_not_fit_changes_nothing()
    {
        await SignIn();
        (int weapon, int ornament) = (SerialOf(10003), SerialOf(AkarisOwn));
        int[] before = [.. Pieces.Select(piece => piece.Wearer)];
        (int, int)[][] sets =
        [
            [(1, weapon), (2, 0), (3, ornament)],
            [(1, weapon), (2, weapon), (3, 0)],
            [(1, weapon), (1, 0), (3, 0)],
            [(1, weapon)],
            [(1, weapon), (2, -1), (3, 0)],
        ];
        // Each set breaks one rule: an ornament that belongs to Akari, one piece in two slots, a
        // slot named twice while another is missing, slots left out, and a negative serial. A
        // serial of 0 stands for an empty slot and is not the mistake.
        foreach ((int, int)[] set in sets)
        {
            await Wear(Ruri, set);
            Assert.Contains(Envelope.code, (int[])[Refusal.NoticeOnly, Refusal.Plain]);
        }
        Assert.Equal(before, Pieces.Select(piece => piece.Wearer));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 2)]
    [InlineData(4, 5)]
    public async Task The_automatic_choice_takes_the_best_that_nobody_else_wears(int priority, int parameter)
    {
        await SignIn();
        // Ruri may keep what she wears already, but pieces worn by others or made for another unit
        // are out.
        OwnedEquipment[] free = [.. Pieces.Where(piece => piece is { Wearer: 0 or Ruri, Kind.Owner: 0 or Ruri })];
        var request = new UnitAutoEquipRequestEntity { unit_id = Ruri, priority_type = priority };
        EquipListEntity[] worn = (await Ask<UnitAutoEquipRepository>(ApiName.CharaAutoEquip, request)).result.equip_data;

        Assert.Equal([1, 2, 3], worn.Select(piece => piece.equip_part));
        foreach (EquipListEntity piece in worn)
        {
            Assert.Contains(free, each => each.Serial == piece.u_equip_id);
            // The values are compared and not the serials, because several pieces can share the
            // highest value.
            Assert.Equal(free.Where(each => (int)each.Kind.Part == piece.equip_part).Max(each => Value(each.AsEntity())), Value(piece));
        }
        // Akari must still have all three of her pieces, so nothing was taken from her.
        Assert.Equal(3, Pieces.Count(piece => piece.Wearer == Akari));

        // A piece without this parameter counts as 0.
        int Value(EquipListEntity piece) =>
            piece.parameter_list.Where(each => each.parameter_type == parameter).Sum(each => each.parameter_value);
    }
}
