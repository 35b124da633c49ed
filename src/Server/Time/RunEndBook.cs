namespace VEM.Server;

[Document("run-ends")]
sealed class RunEndBook
{
    /// <summary>The day on which ended runs were last settled.</summary>
    public DateOnly SettledOn { get; set; }
}
