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

/// <summary>A cover that crosses the screen from right to left; in its middle the boards change.</summary>
[FromTemplate]
public sealed class LoginBonusWipeView : Component
{
    static readonly float[] postionList = [1280, -1280, -3840];

    SceneObject wipe = null!;

    public void SetWipePosition(WipePosition position) =>
        wipe.Place.LocalPosition = wipe.Place.LocalPosition with { X = postionList[(int)position] };

    /// <returns>Ends when the boards are uncovered, or covered.</returns>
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
