using VEM.Network.Domain;

namespace VEM.Server;

/// <param name="Text">Why the player gets it.</param>
public sealed record Present(int Item, int Count, string Text, DateTimeOffset Sent);

/// <summary>What waits for a player in the present box.</summary>
public sealed class Presents
{
    public List<Present> Waiting { get; set; } = [];
}

/// <summary>The number on the home screen's present box.</summary>
sealed class PresentBadge : IHomePart
{
    public void Fill(Call call, HomeDataResultEntity home)
    {
        int count = call.Player.Get<Presents>().Waiting.Count;
        home.button_data.present = new HomeButtonEntity { is_batch = count > 0 ? 1 : 0, batch_count = count };
    }
}
