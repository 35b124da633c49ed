using VEM.Server;

namespace VEM.Tests;

/// <summary>A test in the present box or the warehouse.</summary>
public abstract class ItemsTestBase : IDisposable
{
    protected readonly PlayHost play = new();

    /// <summary>The endpoints that were called, in order.</summary>
    protected readonly List<ApiName> calls = [];

    /// <summary>The endpoint whose calls the server refuses.</summary>
    protected ApiName? Refused { get; set; }

    protected ItemsTestBase() =>
        play.Server.Interfere = name =>
        {
            calls.Add(name);
            return name == Refused ? new Interference { Envelope = answer => answer.code = Refusal.NoticeOnly } : null;
        };

    protected int Held(int item) => play.Held(item);

    /// <summary>Makes the player own exactly this number of an item.</summary>
    protected void Hold(int item, int count) => play.SetHeld(Reward.Item(item, count));

    protected bool CanPress(string button) => !play.Find(button)!.GetInParents<ButtonWrapper>()!.Object.Child("GrayPanel")!.IsActive;

    /// <summary>Taps, and waits until the screen has come to rest.</summary>
    protected void Tap(string nameOrText, string? near = null)
    {
        play.Tap(nameOrText, near);
        play.Settle();
        play.Host.Run(0.6f);
    }

    protected void AssertSees(params string[] texts) => Assert.All(texts, text => Assert.Contains(text, play.Texts));

    public void Dispose()
    {
        play.Dispose();
        GC.SuppressFinalize(this);
    }
}
