/*
 * Makes sisters available as rewards: describes them, tells whether the player has one, names what
 * a second one is replaced with, and puts new ones into the SisterBook.
 */
using VEM.Network.Domain;

namespace VEM.Server;

sealed class SisterHolding : Holding
{
    public override Description? Describe(Reward reward) =>
        SisterTable.Find(reward.Id) is { } who
            ? new Description(reward, who.Name, who.Personality, $"{who.Id}", Sister.Rarity) { Attribute = who.Attribute, Role = who.Role }
            : null;

    public override int Held(Call call, int id) => (call.Player.Get<SisterBook>().Find(id) is not null).AsFlag();

    public override Reward Instead(int id) => SisterGrowth.Values.ForASecond;

    public override void Add(Call call, Reward reward)
    {
        // Reads only the reward's id, so one call adds one sister; the book gives her the serial
        // number.
        call.Player.Get<SisterBook>().Add(new OwnedSister { Id = reward.Id, IsNew = true });
        call.Did(DeedKind.SisterGained, reward.Id);
    }
}
