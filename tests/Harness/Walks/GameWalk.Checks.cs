using VEM.Gacha;
using VEM.Network;
using VEM.Popup;
using VEM.SceneManagement;
using VEM.Server;
using VEM.Story;

namespace VEM.Harness;

// The faults that a walk looks for.
public sealed partial class GameWalk
{
    /// <summary>
    /// After this number of touches that lead nowhere, a screen counts as dead. Even the fullest screen is left much earlier.
    /// </summary>
    const int MostTapsInPlace = 400;

    /// <summary>
    /// If the walk hasn't left a screen after this number of touches, the screen counts as dead, even if its popups still work.
    /// </summary>
    const int MostTapsOnScreen = 3000;

    const int TapsPerPicture = 100;

    /// <summary>
    /// After this number of touches on a plain screen, without popups and stories, the player must have been shown every gain.
    /// </summary>
    const int TouchesUntilTold = 6;

    (string Name, int Since) place = ("", 0);
    (IPresenterModel? Visit, int Since) screen;
    int serverFaults;
    int callsAtCheck;
    int mishapsAtCheck;

    void Check()
    {
        if (Report.Taps % TapsPerPicture == 0)
            play.Host.Picture(width: 160, height: 90).Dispose();
        foreach (Exception fault in play.Host.Faults.Concat(play.Server.Faults.Skip(serverFaults)).ToList())
            Report.Find($"{fault}", play);
        serverFaults = play.Server.Faults.Count;
        play.Host.Excuse<Exception>();
        if (line.Calls != callsAtCheck)
            CheckHoldings();
        callsAtCheck = line.Calls;
        CheckGains();
        // The maintenance screen has no way out on purpose. Restart the client, as a player would.
        if (place.Name == nameof(Presenter.Maintenance) && play.Screen == Presenter.Maintenance)
            HttpClient.Restart();
    }

    void CheckHoldings()
    {
        if (play.Server.World.Accounts.All.Any() && play.Arrange(Debts) is [_, ..] debts)
            Report.Find($"Below zero: {string.Join(", ", debts)}", play);

        static string[] Debts(Call call)
        {
            var bag = call.Player.Get<ItemBook>();
            return
            [
                .. bag
                    .Lasting.Select(each => (Name: $"item {each.Key}", Count: each.Value))
                    .Concat(bag.Lots.Select(lot => (Name: $"item {lot.Id}", lot.Count)))
                    .Append((Name: "stamina", Count: call.Stamina()))
                    .Where(held => held.Count < 0)
                    .Select(held => held.Name),
            ];
        }
    }

    /// <summary>Reports things that the player was given without being told.</summary>
    void CheckGains()
    {
        // If the server's answer was lost, or a login bonus was skipped, the game can't show these gains, so don't report them.
        if (line.Mishaps != mishapsAtCheck || play.Screen == Presenter.LoginBonus)
            gains.Forget();
        mishapsAtCheck = line.Mishaps;
        bool isToldMore =
            play.Screen == Presenter.Battle
            || PopupController.GetPopupLength() > 0
            || AdventureController.View?.AdvEngine.Player.IsPlaying == true
            || play.Find<GachaExecutionView>() is not null
            || play.Find<GachaCharaGetAnimView>() is not null;
        if (!isToldMore)
            gains.Touches++;
        if (gains.TakeUntold(TouchesUntilTold) is [_, ..] things)
            Report.Find($"Gained without a word: {string.Join(", ", things)}", play);
    }

    void CheckProgress(string now)
    {
        if (now != place.Name)
            place = (now, Report.Taps);
        if (SceneController.CurrentPresenter is var visit && visit != screen.Visit)
            screen = (visit, place.Since = Report.Taps);
        if (Report.Taps - place.Since > MostTapsInPlace || Report.Taps - screen.Since > MostTapsOnScreen)
            GiveUp($"A dead screen: {now}");
    }

    void GiveUp(string why)
    {
        Report.Find(why, play);
        place.Since = screen.Since = Report.Taps;
        HttpClient.Restart();
    }
}
