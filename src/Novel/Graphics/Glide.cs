namespace VEM.Novel;

/// <summary>A number on its way to another. A new aim takes over from where it stands.</summary>
struct Glide(float value)
{
    float from = value;
    float seconds;
    float passed;

    public float Aim { get; private set; } = value;
    public readonly bool IsMoving => passed < seconds;
    public readonly float Value => IsMoving ? float.Lerp(from, Aim, Easing.At(Ease.OutQuad, passed / seconds)) : Aim;

    public void To(float aim, float time) => (from, Aim, seconds, passed) = (Value, aim, time, 0);

    public float Advance()
    {
        passed += Clock.Delta;
        return Value;
    }
}
