namespace VEM.Things;

/// <summary>How many there are of a thing, and how many the player holds.</summary>
public interface IOwnModel
{
    ReadOnlyReactiveProperty<int> HaveCount { get; }
    ReadOnlyReactiveProperty<int> Count { get; }
    ReadOnlyReactiveProperty<int> Max { get; }

    string GetStringCountAndMax();
    int GetCountValue();

    /// <summary>The count in figures; "" for none.</summary>
    string GetCountText();
    int GetHaveCount();

    IOwnModel SetHaveCount(int value);
    IOwnModel SetCount(int count);
    IOwnModel SetMax(int max);
    int GetMax();
}
