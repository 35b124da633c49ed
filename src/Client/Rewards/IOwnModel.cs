namespace VEM.Rewards;

/// <summary>The count of a thing, such as a reward or a cost, and the amount that the player holds.</summary>
public interface IOwnModel
{
    ReadOnlyReactiveProperty<int> HaveCount { get; }
    ReadOnlyReactiveProperty<int> Count { get; }
    ReadOnlyReactiveProperty<int> Max { get; }

    string GetStringCountAndMax();
    int GetCountValue();

    /// <summary>Returns the count as text; "" for 0.</summary>
    string GetCountText();
    int GetHaveCount();

    IOwnModel SetHaveCount(int value);
    IOwnModel SetCount(int count);
    IOwnModel SetMax(int max);
    int GetMax();
}
