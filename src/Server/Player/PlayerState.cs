using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What a player spends and gains in play, and how the header hears of it.</summary>
public static class PlayerState
{
    public static int Stamina(this Call call) => call.Player.Get<Stamina>().Count(call.Player.Get<PlayerProfile>().MaxStamina, call.Now);

    /// <exception cref="Refusal">There is too little.</exception>
    public static void PayStamina(this Call call, int count) =>
        call.Player.Get<Stamina>().Pay(count, call.Player.Get<PlayerProfile>().MaxStamina, call.Now);

    public static void GiveStamina(this Call call, int count) =>
        call.Player.Get<Stamina>().Give(count, call.Player.Get<PlayerProfile>().MaxStamina, call.Now);

    /// <summary>Gives a player experience. Each new rank refills the stamina.</summary>
    public static void GiveExp(this Call call, int exp)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(exp);
        var profile = call.Player.Get<PlayerProfile>();
        for (profile.Exp += exp; profile.NextExp > 0 && profile.Exp >= profile.NextExp; )
        {
            profile.Exp -= profile.NextExp;
            profile.Rank++;
            call.GiveStamina(profile.MaxStamina);
        }
    }

    /// <summary>Puts an item where it belongs: money into the wallet, all else into the bag.</summary>
    public static void Give(this Call call, int item, int count)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        var wallet = call.Player.Get<Wallet>();
        switch (item)
        {
            case ItemTable.Stone:
                wallet.FreeStones += count;
                break;
            case ItemTable.PaidStone:
                wallet.PaidStones += count;
                break;
            case ItemTable.Currency:
                wallet.Currency += count;
                break;
            default:
                call.Player.Get<Items>().Give(item, count);
                break;
        }
    }

    sealed class Envelope : IEnvelopePart
    {
        public void Fill(CommonRepository envelope, Player player, World world)
        {
            var profile = player.Get<PlayerProfile>();
            var wallet = player.Get<Wallet>();
            var stamina = player.Get<Stamina>();
            int max = profile.MaxStamina;
            UserEntity user = envelope.user_data;
            user.user_nm = profile.Name;
            user.user_rank = profile.Rank;
            user.start_total_exp = profile.Exp;
            user.next_rank_exp = profile.NextExp;
            user.max_rank_flg = profile.Rank == PlayerProfile.MaxRank ? 1 : 0;
            user.stamina = stamina.Count(max, world.Now);
            user.max_stamina = max;
            user.stamina_max_time = Seconds(stamina.UntilFull(max, world.Now));
            user.stamina_rcvry_rest_time = Seconds(stamina.UntilNext(max, world.Now));
            user.stamina_rcvry_interval = Seconds(VEM.Server.Stamina.Interval);
            user.total_stone = wallet.Stones;
            user.total_currency = wallet.Currency;
        }

        static int Seconds(TimeSpan time) => (int)Math.Ceiling(time.TotalSeconds);
    }
}
