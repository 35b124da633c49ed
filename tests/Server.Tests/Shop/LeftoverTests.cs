/*
 * Checks the exchange that takes back items for growth once they have no use. The test makes the
 * player's characters and sisters fully grown, then puts one fresh character back, and watches
 * which items Offers lists and how many of each can be given.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class LeftoverTests : ServerTestBase
{
    const int Exchange = 2001;

    [Fact]
    public async Task Only_what_growth_can_no_longer_use_is_taken_back()
    {
        await SignIn();
        Item[] things = [.. ItemTable.All.Where(Leftovers.Takes)];
        Arrange(call => call.Grant(things.Select(item => Reward.Item(item.Id, 70))));
        // The characters and sisters can still grow, so 70 of each item are not too many.
        Assert.Empty(Taken());

        Arrange(call =>
        {
            call.Player.Get<CharacterBook>().Characters = [.. CharacterTable.All.Select(who => OwnedCharacter.FullyGrown(who.Id))];
            call.Player.Get<SisterBook>().Sisters = [.. SisterTable.All.Select(who => OwnedSister.FullyGrown(who.Id))];
        });
        Assert.Equal(things.Select(item => item.Id).Order(), Taken());

        // One character still needs some of the items, so only the rest can be exchanged.
        Arrange(call =>
        {
            call.Player.Get<CharacterBook>().Characters[0] = OwnedCharacter.Fresh(CharacterTable.All.First().Id);
            call.Grant(things.Select(item => Reward.Item(item.Id, 3000)));
        });
        // Looks for an item of which a part is still needed: giving everything held is refused,
        // while giving the stock succeeds and ends the offer.
        Product some = Offers().First(product => product.Stock < Held(product.Id));
        await Buy(some, Held(some.Id));
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        await Buy(some, some.Stock);
        Assert.DoesNotContain(some.Id, Taken());
    }

    Task Buy(Product product, int count) =>
        Ask<GetProductRepository>(
            ApiName.ShopGetProduct,
            new GetProductRequestEntity
            {
                shop_id = Exchange,
                product_id = product.Id,
                select_count = count,
            }
        );

    int[] Taken() => [.. Offers().Select(product => product.Id).Order()];

    /// <summary>
    /// An offer for taking back has the same id as its price, which sets it apart from the shop's
    /// other products. ToArray builds the list while the call still runs.
    /// </summary>
    Product[] Offers() =>
        Arrange(call =>
            call.FindShop(Exchange)!
                .Products.Where(product => product.Id == product.Price.Id && Leftovers.Takes(ItemTable.Get(product.Id)))
                .ToArray()
        );
}
