using VEM.Server;

namespace VEM.Tests;

/// <summary>Lets tests find the prices of a gacha, and use its stamp card.</summary>
static class Trades
{
    public static GachaTrade TenForStones(int gacha) => Find(gacha, trade => trade is { Count: 10, Price.Id: ItemTable.Stone });

    public static GachaTrade TenForPaidStones(int gacha) => Find(gacha, trade => trade is { Count: 10, Price.Id: ItemTable.PaidStone });

    /// <summary>Puts this character onto the stamp card. She replaces the letter with which the player could choose a character.</summary>
    public static IDisposable InviteToCard(int friend)
    {
        Reward[] rewards = StampCard.Find(1)!.Rewards;
        return new Swap<Reward>(
            rewards,
            Array.FindIndex(rewards, reward => PackTable.Find(reward.Id)?.Kind == PackKind.ChooseCharacter),
            Reward.Character(friend)
        );
    }

    /// <summary>Taps the first reward of this kind on the open stamp card.</summary>
    public static void TapStamp(this PlayHost play, RewardKind kind)
    {
        int place = Array.FindIndex(StampCard.Find(1)!.Rewards, reward => reward.Kind == kind);
        play.Host.Tap(play.Find<PopupGachaStampCardView>()!.Object.GetAllInChildren<CommonIconView>()[place].Object);
        play.Settle();
    }

    static GachaTrade Find(int gacha, Func<GachaTrade, bool> test) => GachaTable.Find(gacha)!.Steps[0].Trades.First(test);
}
