using VEM.Server;

namespace VEM.Harness;

/// <summary>
/// Changes what the player of a random walk owns, so that screens are seen with full, with empty and with very long lists.
/// </summary>
static class Fortunes
{
    /// <returns>Null for every fourth walk, whose player stays unchanged.</returns>
    public static (string Name, Action<Call> Work)? Of(int seed) =>
        (seed % 4) switch
        {
            0 => ("A VETERAN", GiveTheWorld),
            2 => ("COMPLETE", GiveAll),
            3 => ("POOR", TakeAll),
            _ => null,
        };

    /// <summary>Clears all stages and gives some of every item, so that nothing is locked.</summary>
    static void GiveTheWorld(Call call)
    {
        ClearAll(call);
        call.Grant(ItemTable.All.Select(item => Reward.Item(item.Id, 50)));
    }

    /// <summary>
    /// Gives the player every character and sister, fully grown, and every item, so that nothing more can be gained. Things for which there
    /// is no room wait in the present box.
    /// </summary>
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
            call.Clear(call.WinOf(stage, StageRules.Values.TopRank));
    }
}
