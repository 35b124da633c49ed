namespace VEM.Profile;

/// <summary>
/// The friend points that the player has earned. There are three sources, each with the number of players and the points from them.
/// </summary>
public sealed class PopupFriendPointModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide)
{
    /// <summary>The number of followers, for whom the player gets <see cref="FollowPoint"/>.</summary>
    public int FollowCount { get; private set; }
    public int FollowPoint { get; private set; }

    /// <summary>The number of strangers who have borrowed a character, for whom the player gets <see cref="OtherRentalPoint"/>.</summary>
    public int OtherRentalCount { get; private set; }
    public int OtherRentalPoint { get; private set; }

    /// <summary>The number of friends who have borrowed a character, for whom the player gets <see cref="RentalPoint"/>.</summary>
    public int RentalCount { get; private set; }
    public int RentalPoint { get; private set; }
    public override bool IsShownOnce => true;
    public int TotalPoint => FollowPoint + OtherRentalPoint + RentalPoint;

    public void InjectData(HomeGetFriendPointEntity earned)
    {
        (FollowCount, FollowPoint) = (earned.follow_count, earned.follow_point);
        (OtherRentalCount, OtherRentalPoint) = (earned.other_rental_count, earned.other_rental_point);
        (RentalCount, RentalPoint) = (earned.mutual_follows_rental_count, earned.mutual_follows_rental_point);
    }
}

[FromTemplate]
public sealed class PopupFriendPointView : PopupViewBase
{
    VEMTextLabel followCount = null!;
    VEMTextLabel followPoint = null!;
    VEMTextLabel otherRentalCount = null!;
    VEMTextLabel otherRentalPoint = null!;
    VEMTextLabel rentalCount = null!;
    VEMTextLabel rentalPoint = null!;
    VEMTextLabel totalPoint = null!;

    public override Task UpdateView(IModel model)
    {
        var earned = (PopupFriendPointModel)model;
        Write(followCount, followPoint, earned.FollowCount, earned.FollowPoint);
        Write(otherRentalCount, otherRentalPoint, earned.OtherRentalCount, earned.OtherRentalPoint);
        Write(rentalCount, rentalPoint, earned.RentalCount, earned.RentalPoint);
        totalPoint.SetText($"{earned.TotalPoint}FP");
        return base.UpdateView(model);
    }

    static void Write(VEMTextLabel players, VEMTextLabel points, int count, int sum)
    {
        players.SetText($"{count}人");
        points.SetText($"{sum}FP");
    }
}

public sealed class PopupFriendPointPresenter()
    : PopupPresenterBase<PopupFriendPointModel, PopupFriendPointView>("Assets/Prefabs/Popup/Friend/PopupFriendPointView.prefab");
