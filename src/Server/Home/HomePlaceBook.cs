namespace VEM.Server;

/// <summary>The characters that a player has placed on the home screen.</summary>
[Document("home.places")]
public sealed class HomePlaceBook
{
    /// <summary>By place: 1 is the middle, 2 the left, 3 the right.</summary>
    public Dictionary<int, HomePlace> Characters { get; set; } =
        HomeTable.Values.Places.ToDictionary(place => place.Key, place => new HomePlace(place.Value, 1));

    /// <summary>Puts a character at a place. If she stands at another place already, the two characters swap.</summary>
    public void Put(int place, HomePlace who)
    {
        foreach (int other in Characters.Keys.Where(other => who.Id != 0 && Characters[other].Id == who.Id).ToArray())
            Characters[other] = Characters[place];
        Characters[place] = who;
    }
}

/// <param name="View">1 in school uniform, 2 in battle dress.</param>
public sealed record HomePlace(int Id, int View)
{
    /// <summary>The game chooses a character, another one each day.</summary>
    public static readonly HomePlace Anybody = new(0, 0);
}
