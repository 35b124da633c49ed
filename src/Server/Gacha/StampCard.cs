using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Rewards for paid draws of ten. Gachas with the same card share its stamps.</summary>
/// <param name="Rewards">One for each stamp.</param>
public sealed record StampCard(int Id, Reward[] Rewards)
{
    static readonly Dictionary<int, StampCard> all = Tables.Read<StampCard[]>("World/Gacha/StampCards").ToDictionary(card => card.Id);

    public static StampCard? Find(int id) => all.GetValueOrDefault(id);

    /// <summary>Adds the next stamp and gives its reward. After a full card, a new one begins.</summary>
    internal void Push(Call call)
    {
        int stamp = Pushed(call) % Rewards.Length + 1;
        call.Player.Get<GachaBook>().Stamps[Id] = stamp;
        call.Grant(Rewards[stamp - 1]);
    }

    internal GachaStampCardDataEntity AsEntity(Call call) =>
        new()
        {
            gacha_stamp_card_id = Id,
            stamp_count = Pushed(call),
            stamp_list =
            [
                .. Rewards.Select(
                    (reward, i) =>
                        new StampDataEntity
                        {
                            stamp_no = i + 1,
                            reward_list = [call.DescribePrize(reward, i < Pushed(call)).AsRewardItem()],
                        }
                ),
            ],
        };

    int Pushed(Call call) => call.Player.Get<GachaBook>().Stamps.GetValueOrDefault(Id);
}
