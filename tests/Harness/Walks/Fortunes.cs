using VEM.Server;

namespace VEM.Harness;

/// <summary>What walks give their players or take from them, so that screens are met with full, with empty and with endless lists.</summary>
static class Fortunes
{
    /// <returns>Null for every fourth walk, whose player stays as the start has made them.</returns>
    public static (string Name, Action<Call> Work)? Of(int seed) =>
        (seed % 4) switch
        {
            0 => ("A VETERAN", GiveTheWorld),
            2 => ("COMPLETE", GiveAll),
            3 => ("POOR", TakeAll),
            _ => null,
        };

    /// <summary>Nothing is closed for want of stages or items.</summary>
    static void GiveTheWorld(Call call)
    {
        ClearAll(call);
        call.Grant(ItemTable.All.Select(item => Reward.Item(item.Id, 50)));
    }

    /// <summary>Nothing is left to be gained: everybody is there and fully grown, and the present box keeps what has no room.</summary>
    static void GiveAll(Call call)
    {
        ClearAll(call);
        (call.Player.Get<ProfileBook>().Rank, call.Player.Get<ProfileBook>().Exp) = (ProfileBook.MaxRank, 0);
        call.Player.Get<CharacterBook>().Characters =
        [
            .. CharacterTable.All.Select((who, place) => OwnedCharacter.FullyGrown(who.Id) with { Serial = place + 1 }),
        ];
        call.Player.Get<SisterBook>().Sisters =
        [
            .. SisterTable.All.Select((who, place) => OwnedSister.FullyGrown(who.Id) with { Serial = place + 1 }),
        ];
        call.Grant(ItemTable.All.Select(item => Reward.Item(item.Id, item.Limit)));
        call.Grant(EquipmentTable.All.Select(kind => Reward.Equipment(kind.Id, 20)));
    }

    static void TakeAll(Call call)
    {
        (call.Player.Get<ItemBook>().Lasting, call.Player.Get<ItemBook>().Lots) = ([], []);
        call.Player.Get<EquipmentBook>().Pieces = [];
        call.Player.Get<PresentBook>().Waiting = [];
        call.Pay(Reward.Stamina(call.Stamina()));
    }

    static void ClearAll(Call call)
    {
        foreach (MainStage stage in MainQuestTable.Stages)
            call.Clear(call.ClearingOf(stage, StageRules.Values.TopRank));
    }
}
