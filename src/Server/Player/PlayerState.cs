/*
 * Reads a player's stamina and stones, turns experience into ranks, and fills the user data of the
 * response envelope. Rank and experience stand in ProfileBook, recovery in StaminaBook, and the
 * limit passed to StaminaBook comes from the current rank. GiveExp therefore has to settle stamina
 * before it raises the rank.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A player's rank and stamina, and the header that shows them.</summary>
public static class PlayerState
{
    public static int Stamina(this Call call) => call.Held(Reward.Stamina(0));

    /// <summary>Free and paid ones together.</summary>
    public static int Stones(this Call call) => call.Held(ItemTable.Stone) + call.Held(ItemTable.PaidStone);

    /// <summary>Gives the player experience. Each new rank refills the stamina.</summary>
    public static void GiveExp(this Call call, int exp)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(exp);
        var profile = call.Player.Get<ProfileBook>();
        // One gain can cross several ranks. At rank 1 with 0 experience, 500 pays 148 and then
        // 212, which leaves rank 3 with 140 of 292.
        for (profile.Exp += exp; profile.NextExp > 0 && profile.Exp >= profile.NextExp; )
        {
            // Add the stamina recovered so far while the old rank's limit still applies.
            call.Player.Get<StaminaBook>().Change(0, profile.MaxStamina, call.Now);
            profile.Exp -= profile.NextExp;
            profile.Rank++;
            // The whole new limit is added to what is left, so stamina can end above it.
            call.Grant(Reward.Stamina(profile.MaxStamina));
            call.Did(DeedKind.RankReached, profile.Rank);
        }
        // At the last rank NextExp is 0, which ends the loop, and surplus experience is dropped.
        if (profile.NextExp == 0)
            profile.Exp = 0;
    }

    sealed class Envelope : IEnvelopePart
    {
        public void Fill(Call call, CommonRepository envelope)
        {
            var profile = call.Player.Get<ProfileBook>();
            var stamina = call.Player.Get<StaminaBook>();
            // This must precede the reads below, so that they and the stored start agree after the
            // clock was set back.
            stamina.Follow(call.Now);
            int max = profile.MaxStamina;
            UserEntity user = envelope.user_data;
            user.user_nm = profile.Name;
            user.user_rank = profile.Rank;
            user.start_total_exp = profile.Exp;
            user.next_rank_exp = profile.NextExp;
            user.max_rank_flg = (profile.Rank == ProfileBook.MaxRank).AsFlag();
            user.stamina = call.Stamina();
            user.max_stamina = max;
            user.stamina_max_time = Seconds(stamina.UntilFull(max, call.Now));
            user.stamina_rcvry_rest_time = Seconds(stamina.UntilNext(max, call.Now));
            user.stamina_rcvry_interval = Seconds(StaminaBook.Interval);
            user.total_stone = call.Stones();
            user.total_currency = call.Held(ItemTable.Coin);
        }

        /// <summary>
        /// Rounds up, so a wait of 0.2 seconds is sent as 1 and not as already over.
        /// </summary>
        static int Seconds(TimeSpan time) => (int)Math.Ceiling(time.TotalSeconds);
    }
}
