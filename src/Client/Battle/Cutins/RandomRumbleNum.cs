namespace VEM.Battle;

/// <summary>A number that rolls until its timeline lets it settle.</summary>
public sealed class RandomRumbleNum : Component
{
    [FromTemplate]
    Label countText = null!;

    int attackValue;
    bool isStop;

    public void SetAttackValueText(int attack) => attackValue = attack;

    public void Settle()
    {
        isStop = true;
        countText.Text = $"{attackValue}";
    }

    protected override void Update()
    {
        // Not the fight's source of chance: what is shown must not change what happens.
        if (!isStop && Clock.Delta > 0)
            countText.Text = $"{Random.Shared.Next(12345, 67890)}";
    }
}
