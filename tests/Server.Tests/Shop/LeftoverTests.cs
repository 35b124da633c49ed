using Xunit;

namespace VEM.Server.Tests;

public sealed class LeftoverTests : ServerTest
{
    const int Exchange = 2001;

    [Fact]
    public async Task Only_what_growth_can_no_longer_use_is_taken_back()
    {
        await SignIn();
        Item[] things = [.. ItemTable.All.Where(Leftovers.Takes)];
        Arrange(call => call.Grant(things.Select(item => Reward.Item(item.Id, 70))));
        Assert.Empty(Taken());

        Arrange(call =>
        {
            call.Player.Get<CharacterBook>().Characters = [.. CharacterTable.All.Select(who => OwnedCharacter.FullyGrown(who.Id))];
            call.Player.Get<SisterBook>().Sisters = [.. SisterTable.All.Select(who => OwnedSister.FullyGrown(who.Id))];
        });
        Assert.Equal(things.Select(item => item.Id).Order(), Taken());
    }

    int[] Taken() =>
        Arrange(call =>
            call.FindShop(Exchange)!
                .Products.Where(product => product.Id == product.Price.Id && Leftovers.Takes(ItemTable.Get(product.Id)))
                .Select(product => product.Id)
                .Order()
                .ToArray()
        );
}
