/*
 * Makes characters usable as rewards. It takes their texts and numbers from CharacterTable and the
 * player's own copies from her CharacterBook, where Add puts a new one.
 */
using VEM.Network.Domain;

namespace VEM.Server;

sealed class CharacterHolding : Holding
{
    public override Description? Describe(Reward reward) =>
        CharacterTable.Find(reward.Id) is { } who
            ? new Description(reward, who.Name, who.Nickname, $"{who.Id}", who.Rarity)
            {
                MaxRarity = CharacterGrowth.Values.MaxStars,
                Attribute = who.Attribute,
                Role = who.Role,
            }
            : null;

    public override int Held(Call call, int id) => (call.Player.Get<CharacterBook>().Find(id) is not null).AsFlag();

    public override Reward Instead(int id)
    {
        Character who = CharacterTable.Get(id);
        // The count follows her initial rarity, not the stars that the player's copy has reached:
        // a rarity of 3 reads PiecesForASecond[3].
        return Reward.Item(who.Piece, CharacterGrowth.Values.PiecesForASecond[who.Rarity]);
    }

    public override void Add(Call call, Reward reward)
    {
        call.Player.Get<CharacterBook>().Add(OwnedCharacter.Fresh(reward.Id) with { IsNew = true });
        call.Did(DeedKind.CharacterGained, reward.Id);
    }
}
