namespace VEM.Missions;

public enum WipePosition
{
    Righit = 0,
    Center = 1,
    Left = 2,
}

public enum WipeType
{
    WipeIn = 0,
    WipeOut = 1,
}

/// <summary>The cover that moves across the screen from right to left. While it hides everything, the boards are exchanged.</summary>
[FromTemplate]
public sealed class LoginBonusWipeView : Component
{
    static readonly float[] postionList = [1280, -1280, -3840];

    SceneObject wipe = null!;

    public void SetWipePosition(WipePosition position) =>
        wipe.Place.LocalPosition = wipe.Place.LocalPosition with { X = postionList[(int)position] };

    /// <returns>A task that ends when the board is fully visible, or fully hidden.</returns>
    public Task WipeMove(WipeType type)
    {
        var arrived = new TaskCompletionSource();
        GameLoop.Current.Motion.Stop(wipe);
        wipe.SetActive(true);
        WipePosition from = type == WipeType.WipeIn ? WipePosition.Center : WipePosition.Righit;
        UIUtility.SlideHorizontal(wipe, UIUtility.CommonTime, arrived.SetResult, postionList[(int)from], postionList[(int)from + 1]);
        return arrived.Task.WaitAsync(Gone);
    }
}
