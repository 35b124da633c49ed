namespace VEM.Profile;

public sealed class PopupFriendPointView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel followCount = null!;

    [FromTemplate]
    VEMTextLabel followPoint = null!;

    [FromTemplate]
    VEMTextLabel otherRentalCount = null!;

    [FromTemplate]
    VEMTextLabel otherRentalPoint = null!;

    [FromTemplate]
    VEMTextLabel rentalCount = null!;

    [FromTemplate]
    VEMTextLabel rentalPoint = null!;

    [FromTemplate]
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
