using System.Collections.Concurrent;
using Microsoft.Data.Sqlite;

namespace IronwakeServer;

/// <summary>
/// One thread owns the file and runs all rules, so they need no locks. Jobs that wait at the same time are committed together, and answered
/// after that; one that fails takes back only its own writes. Parameters in SQL are @1, @2 ...
/// </summary>
sealed class Database : IDisposable
{
    const int MostWaiting = 4096, MostInACommit = 64;

    sealed class Job(Func<byte[]> work) : TaskCompletionSource<byte[]>(TaskCreationOptions.RunContinuationsAsynchronously)
    {
        public readonly Func<byte[]> Work = work;
        public byte[] Answer = [];
        public Exception? Fault;
    }

    readonly SqliteConnection connection;
    readonly Action<Exception> log;
    readonly Dictionary<string, SqliteCommand> prepared = [];
    readonly BlockingCollection<Job> queue = new(MostWaiting);
    readonly List<Action> afterCommit = [];
    readonly Thread thread;

    public Database(string file, Action<Exception> log)
    {
        connection = DatabaseFile.Open(file, log);
        this.log = log;
        thread = new(Serve) { IsBackground = true, Name = "server" };
        thread.Start();
    }

    /// <summary>From any thread. It fails with nothing but an RpcException.</summary>
    public Task<byte[]> Do(Func<byte[]> work)
    {
        var job = new Job(work);
        try { if (queue.TryAdd(job)) return job.Task; }
        catch (InvalidOperationException) { }       // it is closing
        return Task.FromException<byte[]>(Refusal.Of(StatusCode.Unavailable, "busy"));
    }

    /// <summary>Runs the action once this job's writes are on the disk.</summary>
    public void AfterCommit(Action action) => afterCommit.Add(action);

    /// <summary>The number of rows that it changed.</summary>
    public int Run(string sql, params ReadOnlySpan<object?> values) => Command(sql, values).ExecuteNonQuery();

    /// <summary>0 without a row.</summary>
    public long Number(string sql, params ReadOnlySpan<object?> values) => Command(sql, values).ExecuteScalar() as long? ?? 0;

    public List<T> Rows<T>(string sql, Func<SqliteDataReader, T> read, params ReadOnlySpan<object?> values)
    {
        using var reader = Command(sql, values).ExecuteReader();
        var rows = new List<T>();
        while (reader.Read()) rows.Add(read(reader));
        return rows;
    }

    public static DateTime Utc(long ticks) => new(ticks, DateTimeKind.Utc);

    public void Dispose()
    {
        queue.CompleteAdding();
        thread.Join();
        connection.Dispose();
    }

    void Serve()
    {
        var batch = new List<Job>();
        foreach (var first in queue.GetConsumingEnumerable())
        {
            batch.Add(first);
            while (batch.Count < MostInACommit && queue.TryTake(out var next)) batch.Add(next);
            Commit(batch);
            foreach (var action in afterCommit) action();
            foreach (var job in batch)
            {
                if (job.Fault != null) job.SetException(job.Fault);
                else job.SetResult(job.Answer);
            }
            batch.Clear();
            afterCommit.Clear();
        }
    }

    void Commit(List<Job> batch)
    {
        try
        {
            // After a commit that failed, the old transaction may still be open.
            if (SQLitePCL.raw.sqlite3_get_autocommit(connection.Handle) == 0) Run("ROLLBACK");
            Run("BEGIN");
            foreach (var job in batch) Attempt(job);
            Run("COMMIT");
        }
        catch (SqliteException e)
        {
            var fault = Failure(e);
            foreach (var job in batch) job.Fault = fault;
            afterCommit.Clear();
        }
    }

    void Attempt(Job job)
    {
        Run("SAVEPOINT job");
        try { job.Answer = job.Work(); }
        catch (Exception e)
        {
            job.Fault = e as RpcException ?? Failure(e);
            Run("ROLLBACK TO job");
        }
        Run("RELEASE job");
    }

    /// <summary>The operator learns why, the caller does not.</summary>
    RpcException Failure(Exception e)
    {
        log(e);
        return Refusal.Of(StatusCode.Internal, "the server failed");
    }

    SqliteCommand Command(string sql, ReadOnlySpan<object?> values)
    {
        if (!prepared.TryGetValue(sql, out var command))
        {
            command = prepared[sql] = new(sql, connection);
            for (int i = 1; i <= values.Length; i++) command.Parameters.Add(new($"@{i}", null));
        }
        for (int i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i] ?? DBNull.Value;
        return command;
    }
}
