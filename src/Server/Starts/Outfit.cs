namespace VEM.Server;

/// <summary>A new account's profile and possessions: <c>Player.json</c> in the start's folder of <c>content/World/Starts</c>.</summary>
/// <param name="Equipment">Equipment that has already been improved; new equipment is listed with the other things.</param>
sealed record Outfit(
    string Name,
    int Rank,
    int Exp,
    OwnedCharacter[] Characters,
    OwnedSister[] Sisters,
    OwnedEquipment[] Equipment,
    Reward[] Things
)
{
    static readonly Dictionary<Start, Outfit> all = Enum.GetValues<Start>()
        .ToDictionary(start => start, start => Tables.Read<Outfit>($"World/Starts/{start}/Player"));

    public static void Give(Call call, Start start)
    {
        Outfit outfit = all[start];
        var profile = call.Player.Get<ProfileBook>();
        profile.Name = outfit.Name;
        profile.Rank = outfit.Rank;
        profile.Exp = outfit.Exp;
        profile.Favorite = outfit.Characters[0].Id;
        profile.Start = start;
        profile.FirstDay = call.Today;
        profile.LastSignIn = call.Now;
        call.Grant(outfit.Things);
        var equipment = call.Player.Get<EquipmentBook>();
        equipment.Pieces.ForEach(piece => piece.IsNew = false);
        Array.ForEach(outfit.Equipment, piece => equipment.Add(piece with { Enchants = [.. piece.Enchants] }));
        Array.ForEach(outfit.Characters, call.Player.Get<CharacterBook>().Add);
        Array.ForEach(outfit.Sisters, call.Player.Get<SisterBook>().Add);
    }
}
